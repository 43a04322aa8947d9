namespace Dusmere.Game;

using System;

/// <summary>Says which prompts a window shows that is made from another one's window.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class ShowsPrompts(Type prompt) : Attribute
{
    public Type Prompt { get; } = prompt;
}

namespace Dusmere.Engine;

using System;

/// <summary>
/// Marks a plain class whose objects are written in templates as items of a component's list, and copied with the component.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class AuthoredAttribute : Attribute;

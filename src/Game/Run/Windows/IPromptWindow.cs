namespace Dusmere.Game;

/// <summary>A <see cref="PromptWindow{T}"/>, whatever its prompt.</summary>
internal interface IPromptWindow
{
    Prompt Prompt { get; }

    void Bind(Prompt prompt);
}

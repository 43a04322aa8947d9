namespace Dusmere.Game;

/// <summary>A <see cref="PromptWindow{T}"/>, whatever its prompt.</summary>
internal interface IPromptWindow
{
    void Bind(Prompt prompt);
}

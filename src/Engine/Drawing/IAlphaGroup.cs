namespace Dusmere.Engine;

/// <summary>
/// Fades everything below its object, itself included: the alphas of all groups above a visual are multiplied and handed to
/// <see cref="Visual.Draw"/>. The value is read every frame; coming, going and switching calls <see cref="GameLoop.NoteOrderChange"/>.
/// </summary>
public interface IAlphaGroup
{
    float GroupAlpha { get; }
}

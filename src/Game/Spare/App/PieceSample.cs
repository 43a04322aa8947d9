namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Shows a piece that no window carries: the template of the sample's name in UI/Spare/Pieces.</summary>
internal abstract class PieceSample : WindowSample<PieceStand>
{
    public override SampleStage Stage => SampleStage.Run;

    protected override void Prepare() => SampleHero.Season();

    protected sealed override void Fill(PieceStand window) => Fill(Templates.Current.Find("UI/Spare/Pieces/" + Name)!.Copy(window.Stand));

    protected virtual void Fill(SceneObject piece)
    {
    }
}

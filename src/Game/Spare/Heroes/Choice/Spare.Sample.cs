namespace Dusmere.Game;

using Dusmere.ProtoConfig;

/// <summary>At the altar, after the warrior's first tale, with dust enough for the samurai.</summary>
internal abstract class AltarSample<T> : WindowSample<T> where T : Window
{
    public override SampleStage Stage => SampleStage.Camp;

    protected override void Prepare()
    {
        var accounts = AccountDataManager.Instance;
        (accounts.AccountData.startDust, accounts.GetJob(Job_Type.Warrior)!.curCouldChoseMaxDifficultyLv) = (180, 1);
        EventCenter.instance.Raise(new CampEventCloseClick());
        EventCenter.instance.Raise(new CampEventSetCampCamera(CampsiteCameraType.SelectHero));
    }

    // As the altar does for the newer window: who leaves gets the camp back.
    protected override void Fill(T window) => window.windowCloseListener += static () =>
    {
        EventCenter.instance.Raise(new CampEventSetCampCamera(CampsiteCameraType.LeaveSelectHero));
        EventCenter.instance.Raise(new CampEventRecoverClick());
    };
}

internal sealed class UIPickCharactors_OptimizedSample : AltarSample<UIPickCharactors_Optimized>;

internal sealed class UIPickCharactorsSample : AltarSample<UIPickCharactors>
{
    // Its buttons take no click in its first two seconds.
    public override string? WayOut => null;
}

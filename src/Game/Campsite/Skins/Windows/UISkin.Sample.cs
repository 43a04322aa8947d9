/*
 * Opens the wardrobe for the account's warrior, with the costumes that are configured for that
 * job.
 */
namespace Dusmere.Game;

using Dusmere.ProtoConfig;

internal sealed class UISkinSample : WindowSample<UISkin>
{
    public override SampleStage Stage => SampleStage.Camp;

    protected override void Fill(UISkin window) =>
        window.SetJob(AccountDataManager.Instance.GetJob(Job_Type.Warrior)!, ConfigureManager.Instance.GetSkinsByJob(Job_Type.Warrior));
}

namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>A butterfly that follows the hero over the map. Caught, it bursts into scraps and offers a meteor.</summary>
public sealed class MapButterfly : Component, IPointerClick
{
    private const float BurstTime = 1.5f;

    public ButterFly Flight { get; set; } = null!;

    public TouchArea Area { get; set; } = null!;

    public SceneObject Wings { get; set; } = null!;

    public ParticleSystem EffectsButterflyAD { get; set; } = null!;

    /// <summary>Lets one fly up beside the hero.</summary>
    public static void Release() =>
        Templates.Current.Find("Map/Spare/Butterfly")!.Make("Butterfly").Position +=
            MapGenerator.Instance!.playerAgent.Object.Position;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (Area.Enabled && GameLoop.Current.Scenes.Find<FindPath>() is { IsOpen: true })
        {
            StartRoutine(Catch());
        }
    }

    protected override void OnStarted() => Flight.target = MapGenerator.Instance?.playerAgent.Object;

    private static void Claim() =>
        ButterflyReward.Claim(static () =>
            NewBuyShopItemPanle.ShowAll([ConfigureManager.Instance.GetItem(ButterflyReward.ItemId)!], [], null));

    private IEnumerator<Wait> Catch()
    {
        Flight.Enabled = Area.Enabled = false;
        Wings.SetActive(false);
        EffectsButterflyAD.Play();
        EventCenter.instance.Raise(new UIEventHideTargetHead());
        EventCenter.instance.Raise(new UIEventCloseGlobalClicks());
        yield return Wait.Seconds(BurstTime);
        EventCenter.instance.Raise(new UIEventRecoverGlobalClicks());
        RunAsking.AreYouSure(RunAsking.Text("UIButterflyTip"), "", Claim);
        Object.Destroy();
    }
}

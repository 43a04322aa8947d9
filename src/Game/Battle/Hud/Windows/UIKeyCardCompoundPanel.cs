namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>The key cards fly together from wherever they lie, and the whole key appears in their place.</summary>
[TemplatePath("PopWindow/UIKeyCardCompoundPanel")]
public sealed class UIKeyCardCompoundPanel : PromptWindow<KeyCardFusionNotice>
{
    // How far the way of a card may be bent to either side.
    private static readonly Vector2 CurveCoeRangePositive = new(3, 6);
    private static readonly Vector2 CurveCoeRangeMinus = new(-6, -3);

    public CardItem Card { get; set; } = null!;

    /// <summary>Shown once the key is whole.</summary>
    public SceneObject BtnClose { get; set; } = null!;

    public ParticleSystem EffectComeHere { get; set; } = null!;

    public float TotalTime { get; set; } = 2;

    public void Confirm() => Prompt.Confirm();

    protected override void Show()
    {
        this.Listen<UIEventPlayKeyCardComeEffect>(PlayComeHereEffect);
        Tweens.Delay(TotalTime, () => BtnClose.PopUp()).SetTarget(Object);
        AudioManager.Shot("shengjikapai");
        Card.Object.SetActive(Prompt.ToCardId > 0);
        if (Prompt.ToCardId > 0)
        {
            Card.ShowCard(Prompt.ToCardId);
            Card.CloseClickDetailPanel();
            Card.ReverseDissolve(TotalTime);
        }

        // A scene that was only entered for its rewards has no cards lying about.
        var held = BattleDataCenter.Instance.PlayerOrNull?.GetAllCard() ?? [];
        foreach (var half in held.FindAll(card => card.config.id == Prompt.FromId))
        {
            var bend = ShowRandom.Current.Pick([CurveCoeRangePositive, CurveCoeRangeMinus]);
            var way = new Vector3(1, ShowRandom.Current.Range(bend.X, bend.Y), 1);
            EventCenter.instance.Raise(new BattleEventMoveToKeyCardZone([half], way));
        }
    }

    protected override void OnBack()
    {
        if (BtnClose.ActiveSelf)
        {
            Confirm();
        }
    }

    private void PlayComeHereEffect() => EffectComeHere.Emit(24);
}

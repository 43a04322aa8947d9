namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.Engine;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>One talent on the tree, and the thread to the next one, which glows once this one is learnt.</summary>
public sealed class NewTalentItem : Component, IInterfaceElement
{
    private const float ThreadTime = 0.8f;

    public Button Button { get; set; } = null!;

    public Image Icon { get; set; } = null!;

    public SceneObject ImgChose { get; set; } = null!;

    public SceneObject EffectCanUnlock { get; set; } = null!;

    public SceneObject Owned { get; set; } = null!;

    public Image ImgLineLight { get; set; } = null!;

    public Label NameText { get; set; } = null!;

    public Label NumText { get; set; } = null!;

    public ParticleSystem EffectUnlockTalent { get; set; } = null!;

    public TalentConfig config { get; private set; } = null!;

    public bool IsUnlock => Owned.ActiveSelf;

    public static Sprite? GetIcon(TalentConfig talent, bool isUnlock) =>
        TalentExtern.GetIconName(talent, isUnlock) is var (set, name) ? RunIcons.Find(set, name) : null;

    /// <param name="threadLength">0 for the last one of a path.</param>
    public void Init(TalentConfig talent, float threadLength)
    {
        config = talent;
        NameText.Text = TalentExtern.GetName(talent);
        NumText.Text = TalentExtern.GetViewNum(talent);
        NumText.Object.Parent!.SetActive(NumText.Text.Length > 0);
        ImgLineLight.Object.Rect!.Width = threadLength;
    }

    public void Show(JobData job, bool isChosen)
    {
        var state = JobDataExtern.CheckTalent(job, config.ID);

        // The lock is for what cannot be reached yet; the next one of a path shows its face, but dimly.
        Icon.Sprite = GetIcon(config, isUnlock: state is not (TalentCheck.OutOfReach or TalentCheck.Closed));
        Icon.Color = state == TalentCheck.Unaffordable ? ColorClass.colorNotBuy : Color.White;
        ImgChose.SetActive(isChosen);
        EffectCanUnlock.SetActive(state == TalentCheck.Learnable);
        Owned.SetActive(state == TalentCheck.Owned);
        ImgLineLight.Enabled = state == TalentCheck.Owned;
    }

    public void UnlockAni()
    {
        EffectUnlockTalent.Play();
        Icon.Object.RestartAnimations("Start");
        ImgLineLight.Fill = 0;
        ImgLineLight.FillTo(1, ThreadTime);
    }
}

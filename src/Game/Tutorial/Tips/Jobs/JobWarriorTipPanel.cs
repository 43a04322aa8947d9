/*
 * Shows the warrior's tip at the second change of the stun meter. Init only hides the panel and
 * starts listening; OnDizznessChange counts the changes, shows the tip through the base class and
 * fills the copied meter from the data captured in the command.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;

/// <summary>Comes when the stun meter has moved twice, with a copy of the meter as it was then.</summary>
public sealed class JobWarriorTipPanel : JobTipPanel
{
    private const int countToShowDizznessGuide = 2;

    private int indexOfDizznessChange;

    public SceneObject StunBar { get; set; } = null!;

    public Label TextDizz { get; set; } = null!;

    /// <summary>The filling before the first stun, the second and the third.</summary>
    public List<Image> StunIconLights { get; set; } = [];

    protected override bool IsShown { get => Flags.IsHasShowJobWarriorTip; set => Flags.IsHasShowJobWarriorTip = value; }

    protected override (string, string) Keys => ("UIWarriorDeterrence", "UIWarriorGuideFear");

    /// <summary>
    /// Doesn't call base.Init, which would show the tip at once.
    /// </summary>
    public override void Init()
    {
        AnchorEvent.RaiseAnchor(new AnchorEventGuideJobWarrior(StunBar));
        Object.SetActive(false);
        this.Listen<StrikeCommandDizznessChange>(OnDizznessChange);
    }

    public void Refresh(float currentDizziness, float maxDizziness)
    {
        // A negative value is shown as empty: -3 of 10 gives "0/10" and a filling of 0, while 5 of
        // 10 gives 0.5.
        float shown = float.Max(0, currentDizziness);
        TextDizz.Text = $"{shown}/{maxDizziness}";
        foreach (var (stuns, light) in StunIconLights.Index())
        {
            // Lights the image whose index equals the stuns so far: after one stun, the second. A
            // count beyond the list lights none.
            light.Object.SetActive(stuns == BattleDataCenter.Instance.BattleRecordManager.GetStunCount());
            light.Fill = maxDizziness > 0 ? shown / maxDizziness : 0;
        }
    }

    private void OnDizznessChange(StrikeCommandDizznessChange command)
    {
        // The first change makes the count 1 and nothing happens; the second makes it 2. ShowOnce
        // then sets IsShown, so later changes stop here and the copy stays as it was.
        if (!IsShown && ++indexOfDizznessChange >= countToShowDizznessGuide)
        {
            var monster = command.CaptureDataCenter.BattleDataMonster.heroData;
            ShowOnce();
            Refresh(monster.dizziness, monster.maxDizziness);
        }
    }
}

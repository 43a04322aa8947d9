/*
 * Takes the figure's buffs from the data captured in a StrikeCommandRoleAddBuff and compares their
 * rows with those applied last time, which shown remembers. Rows that are gone are undone and new
 * ones applied, through the material, the alpha or a loop effect at a place of the figure. Rings
 * of copies bypass this comparison: they follow the layers of the one buff that the command names.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;

/// <summary>Shows on a figure the buffs that it has. After each change of layers only the differences are applied.</summary>
public abstract class BuffLoopEffectManager : BattleView_BaseStrikeBehaviour<StrikeCommandRoleAddBuff>
{
    private List<Buff> shown = [];
    private ModelShaderEffectManager shaderEffectManager = null!;

    protected RoleAnimator RoleAnimator { get; private set; } = null!;

    public void RefreshLoopEffectsByBuffs(IEnumerable<BattleData_Buff> buffs)
    {
        // A buff with no layers left counts as gone, and several buffs of one row count once.
        List<Buff> found =
        [
            .. buffs.Where(buff => buff.layer > 0)
                .Select(buff => buff.config).Where(row => row.nameEffectLoop.IsHasContent()).Distinct(),
        ];

        // Two buffs may share an effect: it goes with the last of them.
        foreach (var gone in shown.Where(row => !found.Exists(kept => kept.nameEffectLoop == row.nameEffectLoop)))
        {
            Apply(gone, isAdd: false);
        }

        // Additions must follow removals, because undoing an alpha row sets 1 and undoing a shader
        // row sends its number to 0. If a row of 0.5 gives way to one of 0.3, the figure ends at
        // 0.3; the other way round it would end at 1.
        foreach (var added in found.Except(shown))
        {
            Apply(added, isAdd: true);
        }

        shown = found;
    }

    protected override void Awake_Battle()
    {
        RoleAnimator = Object.GetOrAdd<RoleAnimator>();
        shaderEffectManager = Object.GetOrAdd<ModelShaderEffectManager>();
    }

    protected override void StrikeEventHandler(StrikeCommandRoleAddBuff evt)
    {
        if (evt.AimRoleToAddBuff.isPlayer == RoleAnimator.IsPlayer)
        {
            var role = evt.CaptureDataCenter.GetTargetRole(RoleAnimator.IsPlayer);
            RefreshLoopEffectsByBuffs(role.buffs);
            RefreshCircleBuffEffect(role, evt.GetBuffChangedID);
        }
    }

    // The elementalist's second costume has a fire of its own.
    private static string EffectOf(Buff row) =>
        row.nameEffectLoop == "EffectsElementorFireBall"
        && BattleView_FightScene.Instance?.PlayerAnimator?.Figure.Plan?.Name.Contains('_') == true
            ? "EffectsElementorFireBall_purple"
            : row.nameEffectLoop!;

    private void Apply(Buff row, bool isAdd)
    {
        // Circle has no case here, since RefreshCircleBuffEffect serves it; other values without a
        // case do nothing.
        switch ((BuffLoopEffectype)row.locationEffectLoop)
        {
            case BuffLoopEffectype.Shader:
                SetShaderEffect(row.nameEffectLoop, isAdd);
                break;
            case BuffLoopEffectype.Alpha:
                // "x-0.4" gives 0.4; removal, or a text that doesn't split in two, gives full
                // alpha.
                RoleAnimator.Figure.Alpha = isAdd && row.nameEffectLoop.ToParaList('-') is [_, var alpha]
                    ? alpha.ToFloat(defaultValue: 1)
                    : 1;
                break;
            case >= BuffLoopEffectype.Head and <= BuffLoopEffectype.RightHand and var place when isAdd:
                RoleAnimator.AddLoopEffect(EffectOf(row), place);
                break;
            case >= BuffLoopEffectype.Head and <= BuffLoopEffectype.RightHand:
                // Loop effects are kept by name, so EffectOf must give the same name here as when
                // the effect was added.
                RoleAnimator.RemoveLoopEffect(EffectOf(row));
                break;
        }
    }

    private void SetShaderEffect(string? changes, bool isAdd)
    {
        foreach (string entry in changes.ToParaList(';'))
        {
            if (entry.ToParaList('-') is [var parts, var number, var value])
            {
                // "0-x-0.8" moves number x of the body's material to 0.8, and back to 0 when the
                // row goes.
                shaderEffectManager.ExcuteShaderChange(parts.ToInt(), number, isAdd ? value.ToFloat() : 0);
            }
        }
    }

    private void RefreshCircleBuffEffect(BattleData_Role role, int buffId)
    {
        // With "fx-1-0.5-0-30" and three layers, copies stand at 0, 30 and 60 degrees clockwise
        // from the top, on a ring of radius 0.5 raised by 1. A count of 0 hides them all.
        if (ConfigureManager.Instance.Getbuff(buffId) is { locationEffectLoop: (int)BuffLoopEffectype.Circle } row
            && row.nameEffectLoop.ToParaList('-') is [var effect, var height, var radius, var first, var step])
        {
            RoleAnimator.RefreshCircleEffect(
                effect, role.getBuffLayer(buffId), height.ToFloat(), radius.ToFloat(), first.ToFloat(), step.ToFloat());
        }
    }
}

/// <summary>The buffs on the hero's figure.</summary>
public sealed class PlayerBuffLoopEffect : BuffLoopEffectManager;

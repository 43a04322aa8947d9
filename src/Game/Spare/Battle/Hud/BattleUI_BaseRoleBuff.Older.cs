/*
 * Fills in StampOnBody by letting FlyingBuff play the added buff.
 */
namespace Dusmere.Game;

using Dusmere.ProtoConfig;

public abstract partial class BattleUI_BaseRoleBuff
{
    partial void StampOnBody(Buff row, int layers) => FlyingBuff.PlayAddBuffOnBody(this, row, layers);
}

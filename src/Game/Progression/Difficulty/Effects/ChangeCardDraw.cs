/*
 * Sets the card draw number together with its switch, since IsChangeCardDrawOpen looks at the
 * switch and not the number.
 */
namespace Dusmere.Difficulty;

using System.Collections.Generic;
using Dusmere.Game;

[GameDifficultyEffectAttr("ChangeCardDraw", "int")]
internal sealed class ChangeCardDraw : GameDiffEffect
{
    public override void ProcessDifficulty(GameDiffCulty diff, List<string> paras)
    {
        if (HasParameter(paras))
        {
            diff.OpenChangeCardDraw = 1;
            diff.CardDrawNum = paras[1].ToInt();
        }
    }
}

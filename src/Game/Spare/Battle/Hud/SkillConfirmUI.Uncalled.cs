/*
 * Puts ready text in the description, then hands affordability and callback on to Show.
 */
namespace Dusmere.Game;

using System;
using Dusmere.Engine;

public sealed partial class SkillConfirmUI
{
    public void ShowBribe(SceneObject button, string info, bool isAffordable, Func<bool> onFire)
    {
        skillDesc.Text = info;
        Show(button, isAffordable, onFire);
    }
}

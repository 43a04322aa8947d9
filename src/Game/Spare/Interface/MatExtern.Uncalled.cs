namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.Engine;

public static partial class MatExtern
{
    private const string FontFolder = "Fonts & Materials/";

    /// <summary>A font's white outline.</summary>
    public static Material? GetMatWhiteOuter1(string sdfName) => Materials.Current.Find(FontFolder + sdfName + "_whiteOuter 1");

    /// <summary>The interface's text colour on the current floor; white outside of runs.</summary>
    public static Color GetTextColor1() =>
        PlayerData.Instance.currentDung is { } floor && ConfigureManager.Instance.GetExploreSecene(floor.secene) is { } scene
            ? scene.GetThisSceneTextDimColor()
            : Color.White;
}

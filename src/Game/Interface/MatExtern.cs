namespace Dusmere.Game;

using Dusmere.Data;
using Dusmere.Engine;

/// <summary>Materials that screens share.</summary>
public static class MatExtern
{
    public const string PathLockMat = "Materials/UI_Gray";
    public const string PathLockMat2 = "Materials/UI_GRay2";
    private const string FontFolder = "Fonts & Materials/";

    /// <summary>The grey look of what is locked.</summary>
    public static Material? GetLockMat() => Materials.Current.Find(PathLockMat);

    public static Material? GetLockMat2() => Materials.Current.Find(PathLockMat2);

    /// <summary>A font's white outline.</summary>
    public static Material? GetMatWhiteOuter1(string sdfName) => Materials.Current.Find(FontFolder + sdfName + "_whiteOuter 1");

    /// <summary>The interface's text colour on the current floor; white outside of runs.</summary>
    public static Color GetTextColor1() =>
        PlayerData.Instance.currentDung is { } floor && ConfigureManager.Instance.GetExploreSecene(floor.secene) is { } scene
            ? scene.GetThisSceneTextDimColor()
            : Color.White;
}

/*
 * Turns the colour cells of a page's scene row into engine colours; each getter picks one cell and
 * leaves the parsing to Read.
 */
namespace Dusmere.Data;

using Dusmere.Engine;
using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>The colours of a kind of page.</summary>
public static class SceneDataExtern
{
    public static Color GetThisSceneTextBrightColor(this exploreSecene scene) => Read(scene.TextMatColor);

    /// <summary>
    /// Shares the UIColor cell with GetThisSceneMainUiColor, so editing that cell moves both
    /// colours.
    /// </summary>
    public static Color GetThisSceneTextDimColor(this exploreSecene scene) => Read(scene.UIColor);

    public static Color GetThisSceneUiSubColor(this exploreSecene scene) => Read(scene.SubColor);

    public static Color GetThisSceneMainUiColor(this exploreSecene scene) => Read(scene.UIColor);

    public static Color GetThisSceneMainAlphaColor(this exploreSecene scene) => Read(scene.AlphaColorMain);

    /// <summary>
    /// A missing cell is parsed as empty text, so GetColor never receives null.
    /// </summary>
    internal static Color Read(string? cell) => (cell ?? "").GetColor();
}

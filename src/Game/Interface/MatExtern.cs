namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Materials that screens share.</summary>
public static partial class MatExtern
{
    public const string PathLockMat = "Materials/UI_Gray";
    public const string PathLockMat2 = "Materials/UI_GRay2";

    /// <summary>The grey look of what is locked.</summary>
    public static Material? GetLockMat() => Materials.Current.Find(PathLockMat);

    public static Material? GetLockMat2() => Materials.Current.Find(PathLockMat2);
}

namespace Dusmere.Engine;

using System;

/// <summary>Where a game keeps its files. The host may choose another folder before the first use.</summary>
public sealed class DataFolder
{
    /// <summary>The folder of the current game.</summary>
    public static string Current
    {
        get => GameContext.Current.Get<DataFolder>().Path;
        set => GameContext.Current.Get<DataFolder>().Path = value;
    }

    private string Path { get; set; } = System.IO.Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
        "Dusmere");
}

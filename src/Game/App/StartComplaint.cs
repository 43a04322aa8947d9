namespace Dusmere.Game;

using System;
using System.Linq;
using System.Runtime.InteropServices;
using Dusmere.Engine;

/// <summary>
/// What the program says when this computer lacks something without which it has neither window nor letters: what to do about it
/// in Chinese, and below it the reason in English.
/// </summary>
public static class StartComplaint
{
    private const string NoScreen = "打不开窗口：这里没有可用的屏幕。请在桌面上打开游戏。";

    private const string NoDriver = """
        打不开窗口：这台电脑上没有能用的 OpenGL 显卡驱动。请装好驱动，再打开游戏。
          Windows：装上显卡厂商的最新驱动；没有的话，在 Microsoft Store 里装“OpenCL、OpenGL 和 Vulkan 兼容包”
          Debian、Ubuntu：sudo apt install libgl1 libgl1-mesa-dri
          Fedora：sudo dnf install mesa-dri-drivers
        """;

    /// <summary>The drawing library rests on these, and without one of them the program would end without a word.</summary>
    private static readonly Library[] Libraries =
    [
        new(["libfontconfig.so.1"], "libfontconfig1", "fontconfig", "fontconfig"),
        new(["libssl.so.3", "libssl.so.4", "libssl.so.1.1"], "openssl", "openssl-libs", "openssl"),
    ];

    public static string About(NoDisplayException failure) => $"{(failure.HasScreen ? NoDriver : NoScreen)}\n\n{failure.Message}";

    /// <summary>What to say of the system's libraries; none when all are there.</summary>
    public static string? AboutLibraries() =>
        OperatingSystem.IsLinux() ? AboutLibraries(static name => NativeLibrary.TryLoad(name, out _)) : null;

    public static string? AboutLibraries(Predicate<string> isThere)
    {
        var missing = Array.FindAll(Libraries, library => !Array.Exists(library.Files, isThere));
        return missing.Length == 0 ? null : $"""
            打不开游戏：这台电脑上缺少它要用的系统组件。请装好，再打开游戏。
              Debian、Ubuntu：sudo apt install {Packages(static library => library.Debian)}
              Fedora：sudo dnf install {Packages(static library => library.Fedora)}
              Arch：sudo pacman -S {Packages(static library => library.Arch)}

            The game cannot begin without {string.Join(" and ", missing.Select(static library => library.Files[0]))}.
            """;

        string Packages(Func<Library, string> ofSystem) => string.Join(' ', missing.Select(ofSystem));
    }

    /// <summary>Any of the files will do; the packages are those that bring them.</summary>
    private sealed record Library(string[] Files, string Debian, string Fedora, string Arch);
}

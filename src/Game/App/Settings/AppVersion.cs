/*
 * Reads the assembly's version once and gives it as text and as a number.
 */
namespace Dusmere.Game;

using System.Reflection;

/// <summary>The version that players see and report.</summary>
public static class AppVersion
{
    private static readonly System.Version Version = typeof(AppVersion).Assembly.GetName().Version ?? new System.Version(1, 0, 0, 0);

    public static string Text => Version.ToString(3);

    /// <summary>
    /// Version 1.2.3 gives 10203. Minor and build must stay below 100, or codes overlap: 1.0.100
    /// and 1.1.0 both give 10100.
    /// </summary>
    public static int Code => (Version.Major * 10000) + (Version.Minor * 100) + Version.Build;
}

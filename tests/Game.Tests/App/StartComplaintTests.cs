/*
 * Checks the advice given when the program cannot start: which packages to install for missing
 * libraries, and whether the graphics driver is mentioned when no display could be opened.
 */
namespace Dusmere.Game.Tests.App;

using System;
using Dusmere.Engine;
using Xunit;

public sealed class StartComplaintTests
{
    /// <summary>
    /// Each row takes away the libraries whose names start with missing. "lib" removes both known
    /// ones and so must yield both packages, while libssl.so.3 alone yields no complaint.
    /// </summary>
    [Theory]
    [InlineData("", null)]
    [InlineData("libssl.so.3", null)]
    [InlineData("libfontconfig.so.1", "apt install libfontconfig1\n")]
    [InlineData("libssl", "apt install openssl\n")]
    [InlineData("lib", "apt install libfontconfig1 openssl\n")]
    public void What_is_missing_and_only_that_is_named(string missing, string? advice)
    {
        // The callback answers whether a library can be loaded. An empty prefix would match every
        // name, so the length is tested first and means that nothing is missing.
        string? complaint = StartComplaint.AboutLibraries(name =>
            missing.Length == 0 || !name.StartsWith(missing, StringComparison.Ordinal));

        Assert.Equal(advice is null, complaint is null);
        Assert.Contains(advice ?? "", complaint ?? "", StringComparison.Ordinal);
    }

    [Fact]
    public void Without_a_screen_no_driver_is_blamed()
    {
        Assert.DoesNotContain("OpenGL", StartComplaint.About(new NoDisplayException("none", hasScreen: false)), StringComparison.Ordinal);
        Assert.Contains("OpenGL", StartComplaint.About(new NoDisplayException("none", hasScreen: true)), StringComparison.Ordinal);
    }
}

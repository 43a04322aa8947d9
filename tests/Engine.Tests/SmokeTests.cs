/*
 * Passes whenever the test runner can load and run this assembly.
 */
namespace Dusmere.Engine.Tests;

using Xunit;

public sealed class SmokeTests
{
    [Fact]
    public void Runs() => Assert.True(true);
}

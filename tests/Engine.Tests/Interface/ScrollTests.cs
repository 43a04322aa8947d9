namespace Dusmere.Engine.Tests.Interface;

using System.Numerics;
using Xunit;

public sealed class ScrollTests
{
    /// <summary>The window is 200 high and wide; the sheet's place is told by its upper left corner, seen from the window's.</summary>
    [Theory]
    [InlineData(500, 300, true)]
    [InlineData(120, 0, false)]
    public void A_long_sheet_ends_with_the_window_on_both_sides_and_a_short_one_stays_at_the_upper_left(
        int length, int wayToTheEnd, bool hasBar)
    {
        using var stage = new Stage();
        foreach (string way in (string[])["vertical", "horizontal"])
        {
            bool isVertical = way == "vertical";
            string size = isVertical ? $"50 {length}" : $"{length} 50";
            var made = stage.Write($"""
                <ScrollView size="200" content="@Sheet" vertical="{isVertical}" horizontal="{!isVertical}" {way}Bar="@Bar">
                  <Image/>
                  <Image name="Sheet" anchor="top-left" size="{size}"/>
                  <Slider name="Bar" size="10" pos="80 80"><Image/></Slider>
                </ScrollView>
                """);
            var sheet = made.Find("Sheet")!;
            Assert.Equal(0, Scroll(1000), 0.5);
            Assert.Equal(wayToTheEnd, Scroll(-1000), 0.5);
            Assert.Equal(0, Scroll(1000), 0.5);
            Assert.Equal(hasBar, made.Find("Bar")!.IsActive);
            made.Destroy();

            // Pulls the sheet to its beginning or its end, lets it spring back, and tells how far it has gone.
            float Scroll(int far)
            {
                stage.Play(isVertical ? $"drag {made.Name} 0 {-far}\nwait 1.5" : $"drag {made.Name} {far} 0\nwait 1.5");
                var corner = made.ToLocal(sheet.ToWorld(new Vector3(sheet.Rect!.Min.X, sheet.Rect.Max.Y, 0)));
                return isVertical ? corner.Y - 100 : -100 - corner.X;
            }
        }
    }
}

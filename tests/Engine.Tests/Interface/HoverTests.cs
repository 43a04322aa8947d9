/*
 * Checks what the pointer does to things it rests on: the cursor's shape, and the lift, a slight
 * growth that shows in the world matrix. Both tests compare the drawn size with the size at rest,
 * measured before the pointer comes near. Rest moves the pointer and then runs frames, since the
 * lift takes time to grow and to go.
 */
namespace Dusmere.Engine.Tests.Interface;

using System.Numerics;
using Xunit;

public sealed class HoverTests
{
    [Theory]
    [InlineData("""<Image size="100"><Button/><Image name="Mark" size="20"/></Image>""", CursorShape.Hand, true)]
    [InlineData("""<Image size="100"><Button lifts="false"/></Image>""", CursorShape.Hand, false)]
    [InlineData("""<Image size="100"><Button interactable="false"/></Image>""", CursorShape.Arrow, false)]
    [InlineData("""<Image anchor="stretch"><Button/></Image>""", CursorShape.Arrow, false)]
    [InlineData("""<Image size="100"/>""", CursorShape.Arrow, false)]
    public void What_can_be_clicked_shows_the_hand_and_lifts_until_the_pointer_leaves(string template, CursorShape cursor, bool lifts)
    {
        using var stage = new Stage();
        var thing = stage.Write(template);
        stage.Frame();
        float atRest = DrawnSize(thing);

        Rest(stage, InputScript.PlaceOf(thing)!.Value);
        // Growth of more than 2 percent counts as lifted; after leaving, the size must be exactly
        // the old one.
        Assert.Equal((cursor, lifts), (Input.Current.Pointer.Hover.Cursor, DrawnSize(thing) > atRest * 1.02f));

        Rest(stage, Vector2.One);
        Assert.Equal((CursorShape.Arrow, atRest), (Input.Current.Pointer.Hover.Cursor, DrawnSize(thing)));
    }

    [Fact]
    public void A_button_that_is_scaled_and_hidden_under_the_pointer_keeps_no_lift()
    {
        using var stage = new Stage();
        var button = stage.Write("""<Image size="100"><Button pressScale="0.9"/></Image>""");
        stage.Frame();
        float atRest = DrawnSize(button);
        stage.Play("tap Test\nwait 0.3");
        // Scaled while a lift or press may be under way: the result must be twice the size at
        // rest, with no remainder of either.
        button.LocalScale *= 2;
        button.SetActive(false);
        stage.Frame();

        Assert.Equal(2 * atRest, DrawnSize(button), tolerance: atRest / 1000);
    }

    /// <summary>
    /// TransformNormal leaves out the translation, so the length is the scale along x with that of
    /// the parents included.
    /// </summary>
    private static float DrawnSize(SceneObject thing) => Vector3.TransformNormal(Vector3.UnitX, thing.World).Length();

    private static void Rest(Stage stage, Vector2 place)
    {
        Input.Current.MovePointer(place);
        // Twelve frames are 0.2 s of game time.
        stage.Frame(12);
    }
}

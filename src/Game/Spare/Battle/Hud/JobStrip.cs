namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>A hero's resource as plain marks on a strip beside his life. It moves its neighbours to make room for itself.</summary>
public abstract class JobStrip : JobFeatureBoard
{
    protected static readonly Color Red = Color.Parse("#FF6F6F");
    protected static readonly Color Blue = Color.Parse("#5E6EF7");
    protected static readonly Color Green = Color.Parse("#92DF45");
    protected static readonly Color Purple = Color.Parse("#B083FF");

    private static readonly Color Grey = Color.Parse("#BABABA");

    public SceneObject MoveObject { get; set; } = null!;

    public Vector2 MovePotion { get; set; }

    public SceneObject ShieldPrefab { get; set; } = null!;

    public Vector2 ShieldPotion { get; set; }

    protected static void Light(Image mark, Color colour, bool isLit) => mark.Color = isLit ? colour : Grey;

    // Only the board of the hero who fights is ever started.
    protected override void OnStarted()
    {
        MoveObject.GetOrAddRect().AnchoredPosition = MovePotion;
        ShieldPrefab.GetOrAddRect().AnchoredPosition = ShieldPotion;
    }
}

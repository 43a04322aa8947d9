/*
 * Fills its object once, on creation, with Columns by Rows copies of Cell.
 */
namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>Lays out the squares of the stage, all copies of one.</summary>
public sealed class GalleryFloor : Component
{
    private const float Side = 1.25f;
    private static readonly Color[] Colors =
        [Color.Parse("#CDB48A"), Color.Parse("#D5BC96"), Color.Parse("#C6AE86"), Color.Parse("#D2B7A0")];

    public SceneObject Cell { get; set; } = null!;

    public int Columns { get; set; } = 8;

    public int Rows { get; set; } = 8;

    protected override void OnCreated()
    {
        for (int row = 0; row < Rows; row++)
        {
            for (int column = 0; column < Columns; column++)
            {
                var cell = Cell.Copy(Object);
                // Columns are centred: 8 of them run from -3.5 * 1.25 = -4.375 to 4.375. Rows are
                // not: 8 run from -2.5 to 6.25.
                cell.LocalPosition = new Vector3((column - ((Columns - 1) / 2f)) * Side, 0, (row - 2) * Side);
                // A step by one column or one row moves the index by 3 modulo 4, so squares that
                // share a side differ in colour.
                cell.Get<Shape>()!.Color = Colors[((column * 7) + (row * 3)) % Colors.Length];
                cell.SetActive(true);
            }
        }
    }
}

namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;

/// <summary>
/// A scrolling grid of any length that owns only the cells in sight: those that leave at one end are filled anew at the other.
/// Only a few are made or filled in one frame, so neither opening nor a jump of the bar holds a frame up.
/// </summary>
public sealed class RecycledGrid : Component, IInterfaceElement, IFrameHook
{
    private const int Nothing = -1;

    private SceneObject?[] cells = [];
    private int[] shown = [];
    private Action<SceneObject, int>? fill;
    private int count;

    public ScrollView View { get; set; } = null!;

    /// <summary>Hidden, and anchored at the upper left.</summary>
    public SceneObject CellTemplate { get; set; } = null!;

    public int Columns { get; set; } = 1;

    /// <summary>From one cell to the next.</summary>
    public Vector2 Step { get; set; }

    /// <summary>Room between the left and the right half of the columns: the fold of a book.</summary>
    public float Gutter { get; set; }

    public int CellsPerFrame { get; set; } = 2;

    /// <summary>A cell that is a button was clicked; tells its index.</summary>
    public event Action<int>? Picked;

    private RectPlacement Sheet => View.Content!.GetOrAddRect();

    /// <summary>Shows so many entries, from the top.</summary>
    public void Show(int entries, Action<SceneObject, int> fillCell)
    {
        (count, fill) = (entries, fillCell);
        View.Halt();
        Sheet.Height = ((count + Columns - 1) / Columns) * Step.Y;
        Sheet.AnchoredPosition = Vector2.Zero;
        Array.Fill(shown, Nothing);
    }

    /// <summary>Fills the cells in sight again, where they are.</summary>
    public void Refill()
    {
        for (int slot = 0; slot < cells.Length; slot++)
        {
            if (shown[slot] != Nothing)
            {
                fill?.Invoke(cells[slot]!, shown[slot]);
            }
        }
    }

    public void OnFrame()
    {
        int first = Math.Max(0, (int)(Sheet.AnchoredPosition.Y / Step.Y)) * Columns;
        int budget = CellsPerFrame;
        for (int index = first; index < first + cells.Length; index++)
        {
            int slot = index % cells.Length;
            if (shown[slot] == index)
            {
                continue;
            }

            if (index < count && budget-- > 0)
            {
                Place(slot, index);
            }
            else
            {
                shown[slot] = Nothing;
                cells[slot]?.SetActive(false);
            }
        }
    }

    protected override void OnCreated()
    {
        int rows = (int)MathF.Ceiling(Object.GetOrAddRect().Height / Step.Y) + 1;
        cells = new SceneObject?[rows * Columns];
        shown = new int[cells.Length];
        Array.Fill(shown, Nothing);
    }

    private void Place(int slot, int index)
    {
        var cell = cells[slot] ??= MakeCell(slot);
        var (row, column) = Math.DivRem(index, Columns);
        shown[slot] = index;
        cell.Name = $"Entry{index}";
        cell.GetOrAddRect().AnchoredPosition = new Vector2((column * Step.X) + (column >= Columns / 2 ? Gutter : 0), -row * Step.Y);
        cell.SetActive(true);
        fill?.Invoke(cell, index);
    }

    private SceneObject MakeCell(int slot)
    {
        var cell = CellTemplate.Copy(View.Content!);
        cell.Get<Button>()?.Click.Add(() =>
        {
            if (shown[slot] != Nothing)
            {
                Picked?.Invoke(shown[slot]);
            }
        });
        return cell;
    }
}

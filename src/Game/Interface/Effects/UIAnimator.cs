namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Puts effects that stand on an interface into the drawing order of its canvas.</summary>
public sealed class UIAnimator : Component, IInterfaceElement
{
    /// <summary>Sorting layer; empty takes the canvas's.</summary>
    public string sortLayer { get; set; } = "";

    /// <summary>Order; 0 takes the canvas's.</summary>
    public int sortOrder { get; set; }

    public Canvas? refCanvas { get; set; }

    public void InitLayer()
    {
        refCanvas = refCanvas.OrNone() ?? GetTopCanvas();
        string layer = sortLayer;
        int order = sortOrder;
        if (refCanvas is { } canvas)
        {
            layer = layer.Length == 0 ? canvas.SortingLayer : layer;
            order = order == 0 ? canvas.Order : order;
            UIExtern.SetLayer(Object, canvas.Object.Layer);
        }

        SetSortLayer(layer, order);
    }

    /// <summary>An order written in a window's template counts from the order that the window gets.</summary>
    public void LiftBy(int windowOrder)
    {
        sortOrder += windowOrder;
        InitLayer();
    }

    public Canvas? GetTopCanvas() => Object.GetAbove<Canvas>();

    public void SetSortLayer(string layer, int order)
    {
        int number = SortingLayers.Current[layer];
        foreach (var visual in Object.GetAllBelow<Visual>())
        {
            visual.SortingLayer = number;
            visual.Order = order;
        }
    }

    protected override void OnEnabled() => InitLayer();
}

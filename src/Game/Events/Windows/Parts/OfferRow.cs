namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>One thing on offer, with its button. It only shows; the window says what a press does.</summary>
public abstract class OfferRow : Component, IInterfaceElement
{
    private const float FoldTime = 0.18f;

    public ActionButton BuyBtn { get; set; } = null!;

    public AlphaGroup Group { get; set; } = null!;

    /// <summary>A new row like this hidden one, beside it.</summary>
    public static T Lay<T>(T template, string name, Action pressed) where T : OfferRow
    {
        var made = UIExtern.AddPrefabChild(template.Object.Parent!, template.Object);
        made.Name = name;
        var row = made.Get<T>()!;
        row.BuyBtn.Button.Click.Add(pressed);
        return row;
    }

    public void SetPrice(int cost, bool canBuy) => BuyBtn.Show(ActionButton.PriceText(cost), canBuy);

    /// <summary>It is gone, but keeps its place: no other offer slides under the pointer.</summary>
    public void ShowTaken()
    {
        if (Group.TakesPointer)
        {
            Group.TakesPointer = Group.IsUsable = false;
            Group.FadeTo(0, FoldTime);
        }
    }
}

namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;

/// <summary>Lays cards flat on the ground in rows. When the rows are used up, they take more cards in the same width.</summary>
public sealed class DeckCardSorter : Component
{
    public float CardWidth { get; set; }

    public float CardHeight { get; set; }

    public float CardXDistance { get; set; }

    public float CardYDistance { get; set; }

    public int LineCardNormalNum { get; set; } = 10;

    public int MaxRow { get; set; } = 4;

    public List<SceneObject> cardList { get; set; } = [];

    public void SortThis()
    {
        if (MaxRow < 1 || LineCardNormalNum < 1)
        {
            return;
        }

        int inRow = Math.Max(LineCardNormalNum, (cardList.Count + MaxRow - 1) / MaxRow);
        float pitch = (CardWidth + CardXDistance) * LineCardNormalNum / inRow;
        for (int i = 0; i < cardList.Count; i++)
        {
            cardList[i].LocalPosition = new Vector3(pitch * (i % inRow), 0, -(CardHeight + CardYDistance) * (i / inRow));
            cardList[i].LocalAngles = new Vector3(90, 0, 0);
        }
    }
}

namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>A row of stars, one for each stun.</summary>
public sealed class StunAnim : Component, IInterfaceElement
{
    public List<SceneObject> points { get; set; } = [];

    public void SetItemNums(int number)
    {
        for (int i = int.Max(0, number); i < points.Count; i++)
        {
            points[i].SetActive(false);
        }
    }
}

/*
 * A tree of trace entries, each made with a text and, at most, one subject. The constructor chosen
 * fixes both the node's type and which field of m_TempParam is filled, so the type tells a reader
 * where to look. AddChild links both directions, and SortChildrenOrder relies on the types.
 */
namespace Dusmere.Game;

using System.Collections.Generic;

public enum NodeColorType
{
    Normal = 0,
    Fit = 1,
    IsNotFit = 2,
    Rebounded = 3,
    Immuned = 4,
}

/// <summary>An entry of a trace that is shown as a tree.</summary>
public sealed class Node
{
    public Node(string content) => m_Content = content;

    public Node(string content, BattleData_Intention intention)
        : this(content)
    {
        m_Type = NodeType.Intention;
        m_TempParam.m_intention = intention;
    }

    public Node(string content, TimingVKRBase timing)
        : this(content)
    {
        m_Type = NodeType.Timing;
        m_TempParam.m_timing = timing;
    }

    public Node(string content, BaseBattleStrikeCommand command)
        : this(content)
    {
        m_Type = NodeType.Property;
        m_TempParam.m_command = command;
    }

    public enum NodeType
    {
        Timing = 0,
        Intention = 1,
        Property = 2,
        Default = 3,
    }

    public NodeType m_Type { get; } = NodeType.Default;

    public int m_Depth { get; set; }

    public string m_Content { get; }

    public Node? m_Parent { get; private set; }

    public List<Node> m_Childs { get; } = [];

    public TempParam m_TempParam { get; } = new();

    public void AddChild(Node p_Child)
    {
        m_Childs.Add(p_Child);
        p_Child.m_Parent = this;
    }

    /// <summary>Properties first, in their order; all others after them, the last one first.</summary>
    public void SortChildrenOrder()
    {
        // Children P1, T1, P2, I1, with P for properties, become P1, P2, I1, T1. The others are
        // gathered before they are removed, and a second call would turn them round again.
        var others = m_Childs.FindAll(child => child.m_Type != NodeType.Property);
        others.Reverse();
        m_Childs.RemoveAll(child => child.m_Type != NodeType.Property);
        m_Childs.AddRange(others);
    }
}

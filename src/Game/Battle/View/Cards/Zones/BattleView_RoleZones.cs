/*
 * Ties the zones of one side to each other and to their table. Init has to run first: it stores
 * the table, gathers the zones below this object and makes itself their Owner, through which a
 * zone finds its siblings, as the deck does when it compares a card's origin with the grave.
 */
namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using Dusmere.Engine;

/// <summary>The zones of one side.</summary>
public sealed class BattleView_RoleZones : Component, IInterfaceElement
{
    /// <summary>
    /// Empty until Init, so a refresh before that moves nothing.
    /// </summary>
    private List<BattleView_BasicZone> all = [];

    public BattleView_CreateCardZone _Create { get; set; } = null!;

    public BattleView_DeckZone _Deck { get; set; } = null!;

    public BattleView_HandZone _Hand { get; set; } = null!;

    public BattleView_GraveZone _Grave { get; set; } = null!;

    public BattleView_DisPlayerZone _DisPlay { get; set; } = null!;

    public BattleView_ExileZone _Exile { get; set; } = null!;

    /// <summary>Only the player has one.</summary>
    public BattleView_KeyCardFuseZone? _keyCardZone { get; set; }

    public GamePlayerManager Table { get; private set; } = null!;

    public bool IsPlayer => Table.PlayerZone == this;

    /// <summary>
    /// A value without an arm of its own yields the key card zone on the side that has one, and
    /// throws on the other.
    /// </summary>
    public BattleView_BasicZone this[ECardZone zone] => zone switch
    {
        ECardZone.Hand => _Hand,
        ECardZone.Deck => _Deck,
        ECardZone.Grave => _Grave,
        ECardZone.Exile => _Exile,
        ECardZone.Create => _Create,
        ECardZone.Display => _DisPlay,
        _ => _keyCardZone ?? throw new ArgumentOutOfRangeException(nameof(zone)),
    };

    /// <summary>The window has another shape: the zones have moved with its edges, and the cards follow.</summary>
    public void UpdateZoneByAnchor() => all.FindAll(zone => zone != _Exile).ForEach(zone => zone.RefreshZone());

    internal void Init(GamePlayerManager table)
    {
        Table = table;
        all = Object.GetAllBelow<BattleView_BasicZone>();
        all.ForEach(zone => zone.Owner = this);
    }
}

/*
 * Draws the alchemist's elements as arcs of a ring, with a damage number in the middle. Refresh
 * takes everything from the battle; between refreshes each BattleUI_FreshAlchemistBar event
 * changes one stored value or the element list. Both paths end in Show, which redraws from the
 * fields alone, so these must be up to date before it is called.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The alchemist's ring: his elements clockwise from the oldest, and in the middle the damage of setting them off.</summary>
public sealed class BattleUI_AlchemistFeature : JobFeatureBoard
{
    internal const int Slots = 23379;
    internal const int DamageBase = 23376;
    internal const int DamageAdded = 23382;

    private const float emptyAngle = 80;
    private const float disAngle = 8;

    /// <summary>
    /// Looked up by buff id minus FirstAlchemistBuff, so the order here must follow the ids; an id
    /// beyond the six entries would throw.
    /// </summary>
    private static readonly (string Picture, string Colour)[] Reagents =
    [
        ("shiji-hong", "red"), ("shiji-lan", "blue"), ("shiji-zi", "purple"),
        ("shiji-lv", "green"), ("shiji-hui", "grey"), ("shiji-jin", "gold"),
    ];

    private readonly List<int> alchemistSpecialBuffList = [];
    private int division;
    private int damageBase;
    private int damageAdded;

    public List<RingSlot> Ring { get; set; } = [];

    public Label TextDamage { get; set; } = null!;

    public ParticleSystem EffectsShiJiQiangUI { get; set; } = null!;

    public override Job_Type Job => Job_Type.Alchemist;

    public override void Refresh(BattleDataCenter battle)
    {
        alchemistSpecialBuffList.Clear();
        // Copies the ids into the board's own list, so that later events can change it without
        // altering the battle's record.
        alchemistSpecialBuffList.AddRange(battle.BattleRecordManager.mageSpecialBuffList);
        var hero = battle.BattleDataPlayer;
        (division, damageBase, damageAdded) = (hero.getBuffLayer(Slots), hero.getBuffLayer(DamageBase), hero.getBuffLayer(DamageAdded));
        Show();
    }

    protected override void OnCreated() => this.Listen<BattleUI_FreshAlchemistBar>(RefreshAlchemistBar);

    private void RefreshAlchemistBar(BattleUI_FreshAlchemistBar fresh)
    {
        switch (fresh.BuffId)
        {
            case DamageBase:
                damageBase = fresh.BuffResultLayer;
                break;
            case DamageAdded:
                damageAdded = fresh.BuffResultLayer;
                break;
            case Slots:
                division = fresh.BuffResultLayer;
                break;
            default:
                // The oldest leaves a ring that holds too much; a blast, which empties it, is loud enough.
                if (fresh.DBuffLayer < 0 && alchemistSpecialBuffList.Count > division)
                {
                    // Tested before the list is changed, while the surplus element is still in it:
                    // five elements in four slots and a negative change make the sound.
                    AudioManager.Shot("Spill");
                }

                // Elements arrive as a change in layers, unlike the three cases above, which take
                // the resulting total.
                BattleRecordManager.AddAlchemistBuffLayer(alchemistSpecialBuffList, fresh.BuffId, fresh.DBuffLayer);
                break;
        }

        Show();
    }

    private void Show()
    {
        TextDamage.Tell($"{damageBase + damageAdded}");
        TextDamage.Color = GetDamageColor();
        RefreshDivisions();
        RefreshCircles();
    }

    private Color GetDamageColor() =>
        damageAdded > 0 ? new Color(0.78f, 1, 0.15f) : damageAdded < 0 ? new Color(1, 0.26f, 0.26f) : Color.White;

    private void RefreshDivisions()
    {
        // The gap of 80 degrees is split around the zero angle. Four slots leave 360 - 80 - 24 =
        // 256 degrees, so each arc is 64 and they start at 40, 112, 184 and 256; the last ends at
        // 320. The lower bound of 1 prevents a division by zero when there are no slots.
        float arc = (360 - emptyAngle - (disAngle * (division - 1))) / int.Max(1, division);
        for (int i = 0; i < Ring.Count; i++)
        {
            Ring[i].Object.SetActive(i < division);
            Ring[i].Place(from: (emptyAngle / 2) + ((arc + disAngle) * i), arc);
        }
    }

    // New elements flow in one after the other; the last free arc sets the ring alight when it is full.
    private void RefreshCircles()
    {
        // Counts only the slots whose Pour returns true, so a slot that returns false takes no
        // turn and the next one does not wait for it.
        int poured = 0;
        for (int i = 0; i < Ring.Count; i++)
        {
            if (i >= division || i >= alchemistSpecialBuffList.Count)
            {
                Ring[i].Empty();
            }
            else if (Reagents[alchemistSpecialBuffList[i] - BuffLogicManager.FirstAlchemistBuff] is var (picture, colour)
                && Ring[i].Pour(picture, colour, turn: poured, whenFull: i == division - 1 ? PlayFillEffect : null))
            {
                poured++;
            }
        }
    }

    private void PlayFillEffect()
    {
        EffectsShiJiQiangUI.Play();
        Object.Jolt(0.1f);
    }
}

namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The alchemist's ring: his elements clockwise from the oldest, and in the middle the damage of setting them off.</summary>
public sealed class BattleUI_AlchemistFeature : JobFeatureBoard
{
    private const int FirstElement = 233781;
    private const int Slots = 23379;
    private const int DamageBase = 23376;
    private const int DamageAdded = 23382;
    private const float emptyAngle = 80;
    private const float disAngle = 8;

    private static readonly (string Picture, string Colour)[] Reagents =
        [("shiji-hong", "red"), ("shiji-lan", "blue"), ("shiji-zi", "purple"), ("shiji-lv", "green"), ("shiji-hui", "grey"), ("shiji-jin", "gold")];

    private readonly List<int> alchemistSpecialBuffList = [];
    private bool wasFull;

    public List<RingSlot> Ring { get; set; } = [];

    public Label TextDamage { get; set; } = null!;

    public ParticleSystem EffectsShiJiQiangUI { get; set; } = null!;

    public override Job_Type Job => Job_Type.Alchemist;

    public override void Refresh(BattleDataCenter battle)
    {
        alchemistSpecialBuffList.Clear();
        alchemistSpecialBuffList.AddRange(battle.BattleRecordManager.mageSpecialBuffList);
        Show(battle.BattleDataPlayer);
    }

    // A picture of the battle knows the layers but not their order, so the ring keeps count along the replay.
    protected override void OnBuffChanged(StrikeCommandRoleAddBuff command)
    {
        if (command.GetBuffChangedID - FirstElement is >= 0 and var kind && kind < Reagents.Length)
        {
            BattleRecordManager.AddAlchemistBuffLayer(alchemistSpecialBuffList, command.GetBuffChangedID, command.RealBuffChangeLayer);
        }

        Show(command.CaptureDataCenter.BattleDataPlayer);
    }

    private void Show(BattleData_Role hero)
    {
        int added = hero.getBuffLayer(DamageAdded);
        TextDamage.Tell($"{hero.getBuffLayer(DamageBase) + added}");
        TextDamage.Color = added > 0 ? new Color(0.78f, 1, 0.15f) : added < 0 ? new Color(1, 0.26f, 0.26f) : Color.White;

        int division = int.Min(hero.getBuffLayer(Slots), Ring.Count);
        float arc = (360 - emptyAngle - (disAngle * (division - 1))) / int.Max(1, division);
        int poured = 0;
        for (int i = 0; i < Ring.Count; i++)
        {
            Ring[i].Object.SetActive(i < division);
            Ring[i].Place(from: (emptyAngle / 2) + ((arc + disAngle) * i), arc);
            if (i >= division || i >= alchemistSpecialBuffList.Count)
            {
                Ring[i].Empty();
            }
            else if (Reagents[alchemistSpecialBuffList[i] - FirstElement] is var (picture, colour) && Ring[i].Pour(picture, colour, turn: poured))
            {
                poured++;
            }
        }

        bool isFull = division > 0 && alchemistSpecialBuffList.Count >= division;
        if (isFull && !wasFull)
        {
            EffectsShiJiQiangUI.Play();
            Object.Jolt(0.1f);
        }

        wasFull = isFull;
    }
}

/*
 * Holds one test that feeds the content builder a whole set of files full of mistakes and checks
 * that a single run tells them at their right lines. The table of files carries its own
 * expectations: what stands after an arrow in a line is a piece of the message due for that line,
 * so a slip and its message are kept side by side. The test writes the files with Write, runs
 * Build once and then turns each arrow back into a file, a line number and a phrase to look for.
 * The files lean on one another, so they are built together.
 */
namespace Dusmere.Game.Tests.Content;

using System;
using System.Linq;
using Xunit;

public sealed partial class ContentBuilderTests
{
    // After "=>" stands what the builder must say of that line.
    private static readonly (string File, string Text)[] Slips =
    [
        ("Language/zh-CN/a.txt", """
            poison = "a"
            chop = "{1} {2}"
            # the next line => the text "poison" stands already in content/Language/zh-CN/a.txt:1
            poison = "b"
            slash = "{damage} {heal}"
            # the next line => no row has the number {nobody.damage}
            hint = "{nobody.damage}"
            # the next line => armour doesn't stop this
            thorns = "每层造成1点伤害"
            # the next line => armour takes up this hit
            slap = "失去1点生命"
            # the next line => this line names a price that page 1 does not take: LOSSGOLD:20
            fee = "花20金箔。"
            """),
        ("Sounds/a.txt", "sound Bell\n  noise fade 0.1"),
        ("Tables/Bufs.yaml", "1: {} # => there is no table \"Bufs\"; did you mean \"Buff\"?"),
        ("Tables/Buff.yaml", """
            default: { des: "{name}_desc" }
            1:                          # => des: there is no text "shield_desc"
              name: shield
              nam: a                    # => Buff has no column "nam"; did you mean "name"?
              isOverlay: yes            # => column "isOverlay" holds a whole number, not "yes"
              languageName: posion      # => languageName: there is no text "posion"; did you mean "poison"?
              Intentions: bitte|hush    # => no Intention bitte; did you mean "bite"? => there is no Intention hush
              buffIcon: shield          # => buffIcon: there is no picture "CardBuffIcons/shield"
              selfCleaning: Soon|Self   # => there is no timing "Soon"
              name: again               # => "name" stands twice in this row
              id: 2                     # => "id" repeats the row's key
            1: {}                       # => Buff 1 stands already in content/Tables/Buff.yaml:2
            01: {}                      # => the key of Buff is a whole number, not "01"
            3: shield                   # => below "3" stand its columns
            4: { like: 5 }              # => no row 5 stands above this one
            6: { name: thorn, des: thorns, Intentions: prick }
            8: { des: chop }            # => des: the text "chop" shows {1}, which nobody fills => shows {2}
            """),
        ("Tables/Intention.yaml", """
            bite: { functions: [DrawCrad, 1] }                  # => there is no function "DrawCrad"; did you mean "DrawCard"?
            howl: { functions: [DrawCard, much] }               # => DrawCard: "much" is no whole number
            hide: { functions: [AddBuff, 77, 1] }               # => AddBuff: there is no Buff 77
            peck: { functions: [AddCostRandom, 1, 1] }          # => "1;1" has 2 parts between ";" and needs 3
            grow: { functions: [AddBuff, 1, 1], isFunctionByBuffLayer: 1 }   # => has 1 parts and needs 2
            hit: { functions: [Damage, $damage] }
            wake: { timing: WhenCombatStart, timingActionRole: Self, functions: [DrawCard, 1] }   # => WhenCombatStart belongs to no role
            nip: { functions: [DamageExpression, Self_HandNumber*3] }   # => there is no word "HandNumber"; did you mean "HandNum"?
            gnaw: { functions: [DamageExpression, (Self_HandNum+1*3] }  # => an expression has only + - *, no brackets
            claw: { functions: [DamageExpression, Enemy*2+Self.sheild] } # => "Enemy" is no number => no Buff sheild; did you mean "shield"?
            kick: { functions: [Escape], conditions: Expression>1;2* }  # => "" is no number
            prick: { timing: AfterRoleCardPlayed, functions: [Damage, 1] }
            leap:
              functions: [Escape]
              conditions: [[Buff, ">=", 0, 78, 1], [Crti, "==", 1]]   # => there is no Buff 78 => did you mean "Crit"?
              target: Slef                                      # => there is no role "Slef"; did you mean "Self"?
              selfAnimation: Jump                               # => there is no clip "Jump"
              enemyEffect: Sparks                               # => there is no template "FXprefabs/Sparks"
            """),
        ("Tables/NewCard.yaml", """
            1: { desc: chop, numbers: { damage: 6 }, Intentions: hit }   # => "chop" shows {2}, but card 1 has 1 SavedValues
            2: { nextLvCard: 1 }                                # => card 1, which therefore needs preLvCard: 2
            3: { preLvCard: 3, nextLvCard: 3 }                  # => go round in a circle
            4: { Conditions: "!SelfHpRange<50", Intentions: ~ } # => "50" is no number from 0 to 1
            5:
              Conditions: !Crit==1                              # => put quotes around a cell that begins with !
            6: { SavedValues: 6, CardfaceNum: 9 }               # => SavedValues follow from the card's numbers => CardfaceNum follows from
            7: { numbers: { damage: 6 }, CardfaceNum: $damage } # => the number "damage" has no effect
            8: { numbers: { damge: 6 }, Intentions: hit }       # => NewCard 8 has no number "damage"; did you mean "damge"?
            9: { like: 1, desc: slash, cardType: Rde }          # => shows {heal}, but the row => no CardType "Rde"; did you mean "Red"?
            11: { desc: slap, Intentions: prick }
            12: { nextLvCard: 13 }
            13: { like: 12, preLvCard: 12 }                     # => card 13 has nextLvCard: 13 from the card that it is like
            10: { numbers: { a: $(b*2), b: $a } }               # => the number "a" follows from itself => "b" follows from itself
            """),
        ("Tables/MonsterConfig.yaml", """
            1:
              cardLoot: 60|30|10|0      # => has 1 part between ";" and needs 4
              monstervoice: Bel         # => there is no sound "FX/Bel"; did you mean "Bell"?
              prefab: Wolf              # => there is no figure "MonstersImage/Wolf"
              cardSlot: 1;2|99;1        # => cardSlot: there is no NewCard 99
              goldDrop: 15|9            # => "15|9" is no range
            """),
        ("Tables/ChapterConfig.yaml", """
            2:                          # => chapter 2 stands where 1 is due
              sceneLevel: 0;0;0
              ConditionOfBoss: 4|5      # => has 2 parts between "|", for 3 floors
              monRng: 1;4|8;5|9;12      # => "8;5" is no range
              ChestNum: 1;2|1;2|1;2
              ChestNumTotal: 7;8        # => the floors have 3 to 6 together, never 7 to 8
            """),
        ("Tables/StoryBoard.yaml", """
            1:
              type: OPTIONAL
              choiceButton1: poison
              choiceEffect1: NEED:GOLD:5;ADDGOLD:9              # => every outcome needs one of ENDING
              choiceButton2: poison
              choiceEffect2: IFGOLD:MOREEQUAL:5;ENDING          # => did you mean "MOREREQUAL"? => nothing happens when the conditions fail
              choiceDescription2: fee
              choiceButton3: poison
              choiceEffect3: ENDING;JUMPSTORYBOARD:2            # => there is no StoryBoard 2 => after ENDING, only FIGHTMONSTER may follow
            3: { choiceButton1: poison, choiceEffect1: LOSSGOLD:9;JUMPSTORYBOARD:4 }
            4: { choiceButton1: poison, choiceEffect1: LOSSHP:1;ADDGOLD:9;LEAVE }   # => leaves this house and comes back is given it again
            """),
        ("Tables/RandomEvent.yaml", "1: { isRandomEventBuilding: 0, startStoryboard: 3 }"),
        ("Tables/DefaultConfigure.yaml", "OpenDifficultyNum: 4  # => there are 1 difficulties"),
        ("Tables/DropClass.yaml", """
            1: { FlipModeInitialCardWeigh: 0|1|0|0 }  # => a card of level 1 on floor 1, 2, 3, 4 => 3 of the runes to have loot 13
            2: {}                                     # => 2 kinds of DropStaff to choose from at level 2
            """),
        ("Tables/LvUp.yaml", "202: { job: 2, lv: 2 }"),
        ("Tables/Job.yaml", "1: {}  # => job 1 has no rows in LvUp => the first Skin of job 1 => there is no PlayerConfig 1"),
        ("Tables/Item.yaml", "1: { function: AddBuild, functionParams: 3;1;1;0 }  # => AddBuild: there is no Job 0"),
        ("Tables/Rune.yaml", """
            1:                                        # => it needs isLootInPlay: 1 => it needs runeOrder: 0
              effect: maxHp;5|Combat;Passive;79;1     # => Combat: Passive: there is no Buff 79
            """),
        ("Tables/Score.yaml", "1: { name: KillBoss }  # => score 1 is called KillCreep"),
        ("Templates/Door.xml", """
            <Object>
              <Image name="Knob" sprite="Common/Knob"/>   <!-- => There is no Sprite "Common/Knob". -->
              <LocalizedText name="Sign" key="poisen"/>   <!-- => there is no text "poisen"; did you mean "poison"? -->
              <Common.Hinge name="Hinge"/>                <!-- => Common/Hinge -->
            </Object>
            """),
        ("Figures/Wolf.xml", "<figure>\n<part name=\"tail\"/> <!-- => there is no picture \"Wolf/tail\" -->\n</figure>"),
        ("Films/Night.xml", "<film length=\"1\">\n<picture sprite=\"Film/Moon\"/> <!-- => there is no picture \"Film/Moon\" -->\n</film>"),
    ];

    /// <summary>
    /// To add a case, put the faulty line into the text of its file and the expected words behind "
    /// =&gt; " in a comment on it. A line may have several arrows: "Intentions: bitte|hush" has
    /// two, so two phrases are looked for at Buff.yaml:7. Line numbers are counted from the text,
    /// but messages that quote another place, such as "a.txt:1" and "Buff.yaml:2", are written out
    /// and have to follow when lines are put in above. Entries without an arrow expect nothing.
    /// </summary>
    [Fact]
    public void All_mistakes_are_told_at_once_with_their_lines()
    {
        // Without --excerpt the content has to stand for a whole game, so the run also tells what
        // is missing from it, as in Nothing_may_be_missing_that_a_row_or_the_code_names. Such
        // errors may come on top of the marked ones: the last check looks for the marks and
        // doesn't count the rest.
        isExcerpt = false;
        // The files have to be in place before the build, because many marks depend on another
        // file: "posion" in Buff.yaml is compared with "poison" in the language file, and cards 1
        // and 8 name the Intention hit. Write replaces a file that is there, so a file may have
        // only one entry in Slips; a second would wipe out the first while its marks were still
        // looked for.
        Array.ForEach(Slips, slip => Write(slip.File, slip.Text));

        // A builder that stopped at the first faulty file would leave the marks of the others
        // unmet. Build returns just the lines with ": error: ", so warnings play no part below.
        var (exitCode, errors) = Build();

        Assert.Equal(1, exitCode);
        // Every error, marked or not, has to begin with a path under content and a line number, as
        // in "content/Tables/Buff.yaml:4: error: ". This holds as well for something that is
        // missing altogether and so has no line of its own.
        Assert.All(errors, error => Assert.Matches(@"^content/[\w/.\-&]+:\d+: error: ", error));
        // Gathers the marks that aren't met, so a failure lists them by place. Index counts from
        // 0, so a line's own number is Index + 1, and a mark with "the next line" means Index + 2:
        // the first mark in a.txt has Index 2 and expects its error at a.txt:4, where poison is
        // given again. Cutting off the comment's end lets marks in XML finish like the others.
        // Skip(1) leaves out what stands before the first arrow. Anything but one match fails:
        // none means the slip was missed, two that it was told twice or the phrase is too loose.
        Assert.Empty(
            from slip in Slips
            from line in slip.Text.Split('\n').Index()
            let place = $"content/{slip.File}:{line.Index + (line.Item.Contains("the next line") ? 2 : 1)}: "
            from words in line.Item.Replace("-->", "").Split(" => ", StringSplitOptions.TrimEntries).Skip(1)
            where errors.Count(error => error.StartsWith(place, StringComparison.Ordinal) && error.Contains(words)) != 1
            select $"{place}{words}");
    }
}

namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>
/// The seeded random source of a run. What a floor, a cell or a battle draws depends on the stored seed and the place
/// only, so it comes out the same when the game is closed and opened again.
/// </summary>
public sealed partial class RandManager : Singleton<RandManager>
{
    private const string keySeed = "rand_seed";
    private const string keyGridIndex = "gridIndex";
    private const int MaxSeedDigits = 10;
    private const int CellRowLength = 100;
    private const int FirstMonsterIndex = 10000;
    private const int FirstLevelIndex = 5000;
    private const int RerollStep = 10;
    private const int RewardOffset = 100;

    private bool isBattleCardUseSeed = true;
    private int seedDigits = 8;
    private int seed;
    private int rootSeed;
    private int gridIndex;
    private int index;
    private SeededRandom? sysRandom;

    /// <summary>Whether the draws of cards and buffs in battle follow the run's seed.</summary>
    public static bool IsBattleCardUseSeed
    {
        get => Instance.isBattleCardUseSeed;
        set => Instance.isBattleCardUseSeed = value;
    }

    /// <summary>Logs every seed and every seeded draw.</summary>
    public bool isLog { get; set; }

    public int SeedDigits => seedDigits = Math.Min(seedDigits, MaxSeedDigits);

    /// <summary>
    /// Builds the generator anew. The level of the chapter in play, which is added to every seed, is part of what is read back.
    /// </summary>
    public int Seed
    {
        get => seed;
        set
        {
            seed = QellExternsion.AddCircleMax(value, GameContext.Current.Find<PlayerData>()?.currentChapter?.level ?? 0);
            sysRandom = new SeededRandom(seed);
            index = 0;
        }
    }

    public SeededRandom SysRandom
    {
        get
        {
            if (sysRandom is null)
            {
                if (Preferences.Current.Has(keySeed))
                {
                    InitWithSavedKey();
                }
                else
                {
                    InitWithNewChapter();
                }
            }

            return sysRandom!;
        }
    }

    /// <summary>Goes on with the sequence of a restored battle.</summary>
    public void replaceSysRandom(SeededRandom aRandom) => sysRandom = aRandom;

    /// <summary>Draws and stores the seed of a new run.</summary>
    public void InitWithNewChapter()
    {
        DrawRootSeed("InitWithNewChapter");
        Preferences.Current.SetInt(keySeed, seed);
    }

    public void InitWithSavedKey()
    {
        rootSeed = Preferences.Current.GetInt(keySeed);
        Seed = rootSeed;
        LogIndex("InitWithSavedKey");
    }

    /// <summary>Seeds the generator for one map cell; a battle without a cell goes by its monster.</summary>
    public void RefreshSeedWithGrid(GridData? grid, int monsterID)
    {
        gridIndex = grid is not null ? (grid.x * CellRowLength) + grid.y : monsterID + FirstMonsterIndex;
        Preferences.Current.SetInt(keyGridIndex, gridIndex);
        RefreshSeedWithGridIndex();
    }

    /// <summary>
    /// Seeds this source and that of the gifts for what a house or a page of a story gives: whoever closes the game
    /// before he has it, and chooses the same again, gets the same.
    /// </summary>
    /// <param name="cell">Where; none for what a run or a floor gives at its beginning.</param>
    /// <param name="page">Of the story; what else is given in one place has a number of its own.</param>
    public void RefreshSeedWithGift(GridData? cell, int page = 0)
    {
        int place = cell is null ? 0 : (cell.x * CellRowLength) + cell.y;
        Seed = QellExternsion.AddCircleMax(rootSeed, place + (page * CellRowLength * CellRowLength));
        GlobalRandom.Current.BeginGift(seed);
    }

    public void RefreshSeedWithGridIndex()
    {
        if (rootSeed >= int.MaxValue - gridIndex)
        {
            gridIndex -= int.MaxValue;
        }

        Seed = rootSeed + gridIndex;
        LogIndex("index " + gridIndex + "  " + rootSeed);
    }

    public void RefreshSeedWithBattleReward()
    {
        if (Preferences.Current.Has(keyGridIndex))
        {
            gridIndex = Preferences.Current.GetInt(keyGridIndex);
            RefreshSeedWithGridIndex();
        }

        Seed = QellExternsion.AddCircleMax(seed, RewardOffset);
    }

    /// <summary>Seeds the generator for an offer of one hero level, whatever was drawn before it.</summary>
    public void RefreshSeedWithLevel(int heroLevel, int rerollsLeft) =>
        Seed = QellExternsion.AddCircleMax(rootSeed, FirstLevelIndex + (heroLevel * CellRowLength) + (rerollsLeft * RerollStep));

    /// <summary>A whole number from min up to, but without, max.</summary>
    public int Range(int min, int max, bool isUseSeed)
    {
        if (!isUseSeed)
        {
            return GlobalRandom.Current.Range(min, max);
        }

        CountDraw();
        return SysRandom.Next(min, max);
    }

    /// <summary>A number from min to max; a seeded draw leaves max out.</summary>
    public float Range(float min, float max, bool isUseSeed)
    {
        if (!isUseSeed)
        {
            return GlobalRandom.Current.Range(min, max);
        }

        CountDraw();
        float length = max - min;
        float value = (float)(min + (SysRandom.NextDouble() * length));

        // Rounding to single precision can reach the excluded end.
        return value >= max && max > min ? MathF.BitDecrement(max) : value;
    }

    public void LogIndex(string title)
    {
        if (isLog)
        {
            Debug.LogFormat("#Seed#Seed {0} index {1} : {2}", seed, index, title);
        }
    }

    private void DrawRootSeed(string title)
    {
        int end = (int)Math.Min(int.MaxValue, Math.Pow(10, SeedDigits));
        rootSeed = GlobalRandom.Current.Range(0, end);
        Seed = rootSeed;
        LogIndex(title);
    }

    private void CountDraw()
    {
        // Building the generator starts the count anew, so it has to be there first.
        _ = SysRandom;
        index++;
        LogIndex(string.Empty);
    }
}

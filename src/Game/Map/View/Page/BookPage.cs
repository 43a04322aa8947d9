namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.QellData;
using SkiaSharp;

/// <summary>The open book under a floor: its printed page, what stands round the cells, and the place of its boss.</summary>
public sealed class BookPage : Component
{
    /// <summary>The cells along each long side that get a border of chance; the corners are placed by hand.</summary>
    private const int BorderLength = 7;

    private const int LandmarkLength = 5;
    private const string Prints = "Pages";

    public Template Door { get; set; } = null!;

    public Picture Print { get; set; } = null!;

    /// <summary>Where the boss sleeps, and later the door stands.</summary>
    public SceneObject bossTarget { get; set; } = null!;

    /// <summary>Holds the pieces of the border, hidden: Unit5 is the landmark; Unit1_1 to Unit3_3 are one to three cells long.</summary>
    public SceneObject Pieces { get; set; } = null!;

    /// <summary>The first place of the far border; the pieces follow along its z.</summary>
    public SceneObject FarSide { get; set; } = null!;

    /// <summary>The same for the near border, whose pieces are made so small that they hide nothing.</summary>
    public SceneObject NearSide { get; set; } = null!;

    /// <summary>Four tall ones, then four low ones.</summary>
    public Sprite?[] Props { get; set; } = [];

    /// <summary>The light in which each difficulty tells the tale.</summary>
    public Color[] Lights { get; set; } = [];

    /// <summary>Lets workers unpack the pictures of a floor while the clouds are still closing.</summary>
    public static void Prepare(Dungeon floor)
    {
        var sets = SpriteSets.Current;
        string? page = ConfigureManager.Instance.GetExploreSecene(floor.secene)?.sceneLevel;
        foreach (string set in (string[])["Page" + page, "Map", "AttributeIcon", "RunParts", "HeroInfoIcon", "icon", "Effects"])
        {
            sets.Preload(set);
        }

        // What is unpacked now would go with the scene that is being left.
        sets.Kept.Add(Prints);
        sets.Unpack([sets.Find(Prints, page!), sets.Find(Prints, page + "Cover"), sets.Find(Prints, page + "Back")]);
        if (PlayerData.Instance.JobData is { } hero)
        {
            HeroFigures.Preload(hero);
        }

        MonsterPrefabManager.Instance.LoadMapAllPrefab();
    }

    /// <summary>Lays out the page and the sky of a floor's scene.</summary>
    public static BookPage Open(Dungeon floor, SceneObject parent)
    {
        var row = ConfigureManager.Instance.GetExploreSecene(floor.secene)!;
        SpriteSets.Current.Kept.Remove(Prints);
        var book = new SceneObject("Book", parent);
        foreach (string path in row.Terrain.ToParaList(';')
            .Select(name => $"SceneAssets/{row.sceneLevel}/Prefabs/{name}")
            .Append(row.skybox!))
        {
            Templates.Current.Find(path)?.Copy(book);
        }

        var page = book.GetBelow<BookPage>()!;
        book.GetAllBelow<PageProp>(includeHidden: true).ForEach(prop => prop.Sprite = page.Props[prop.Kind]);

        // The page is laid out anew after every fight, and must look as it did before.
        var chance = new SeededRandom(floor.monsters.Aggregate(floor.level, static (seed, id) => (seed * 31) + id));
        page.Border(page.FarSide, chance, landmarkAt: chance.Next(0, BorderLength - LandmarkLength + 1));
        page.Border(page.NearSide, chance, landmarkAt: null);
        page.Light(book.GetAllBelow<Picture>());
        return page;
    }

    /// <summary>The piece of the print that lies under a cell.</summary>
    public Sprite PrintUnder(Vector3 cell)
    {
        var print = Print.Sprite!;
        float unit = print.Source.Width / Print.Size.Width;
        var way = Print.Object.Position - cell;
        var piece = SKRect.Create(print.Source.MidX + ((way.Z - 0.5f) * unit), print.Source.Top + ((way.X - 0.5f) * unit), unit, unit);
        return new Sprite(print.Name, print.Image, piece, Picture.UnitsPerSpace, Picture.UnitsPerSpace);
    }

    private void Border(SceneObject side, SeededRandom chance, int? landmarkAt)
    {
        for (int at = 0; at < BorderLength;)
        {
            int room = (at <= landmarkAt ? landmarkAt.Value : BorderLength) - at;
            int length = room == 0 ? LandmarkLength : chance.Next(1, int.Min(room, 3) + 1);
            var piece = Pieces.Find(room == 0 ? "Unit5" : $"Unit{length}_{chance.Next(1, 4)}")!.Copy(side);
            piece.Position = side.Position + new Vector3(0, 0, at + ((length - 1) / 2f));
            at += length;
        }
    }

    private void Light(List<Picture> pictures)
    {
        var light = Lights.ElementAtOrDefault(PlayerData.Instance.Hero.difficulty) is { A: > 0 } own ? own : Color.White;
        pictures.FindAll(static picture => picture.Name != "Shade").ForEach(picture => picture.Color *= light);
    }
}

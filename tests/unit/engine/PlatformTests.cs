/*
 * Checks how records are written and read as JSON, how they are copied, and how settings, links,
 * resource files and window placement behave. `Shelf` and `Item` at the end are the sample
 * records; `Percent` is worked out only in their hooks, so its value tells whether and in which
 * order the hooks ran. The tests that need files work in a temporary folder and delete it at the
 * end. `DataFolder` and `BuiltIn` are shared static state, so those tests also close or restore
 * it.
 */
using System.Text.Json;
using SkiaSharp;

namespace Korvane.Tests;

public sealed class PlatformTests : EngineTest
{
    enum Kind { None, Lamp }

    [Fact]
    public void TheWireHasEveryPublicFieldInOrderAndNoNull()
    {
        var json = RecordJson.Wire.Write(new Shelf { kind = Kind.Lamp, id = long.MaxValue, items = [new() { name = "灯" }] });
        // The null `name` and `first` come out as an empty string and a default object. `note` and
        // `Percent` are missing because the wire form carries public fields only.
        Assert.Equal("""{"kind":1,"id":9223372036854775807,"items":[{"name":"灯","rate":0}],"first":{"name":"","rate":0}}""", json);
    }

    /// <summary>
    /// The second text covers explicit nulls and an unknown key, which must be skipped with
    /// everything inside it.
    /// </summary>
    [Theory]
    [InlineData("{}")]
    [InlineData("""{"first":null,"other":{"items":[1]},"items":null}""")]
    public void WhatIsAbsentIsEmptyOnTheWireAndStaysAbsentInStore(string json)
    {
        var wire = RecordJson.Wire.Read<Shelf>(json);
        Assert.Empty(wire.items!);
        Assert.NotNull(wire.first);
        Assert.Null(RecordJson.Stored.Read<Shelf>(json).items);
    }

    [Fact]
    public void HooksRunChildrenFirstAndNeverForAServer()
    {
        const string Json = """{"items":[{"rate":0.5},{"rate":0.25}],"id":3}""";
        // 0.5 and 0.25 give 50 and 25. The shelf adds up its items' `Percent`, so 75 appears only
        // if their hooks ran first; the other order would give 0.
        Assert.Equal(75, RecordJson.Wire.Read<Shelf>(Json).Percent);
        Assert.Equal(0, RecordJson.Inert.Read<Shelf>(Json).Percent);
    }

    /// <summary>
    /// In turn: a number in quotes, a number too large for the enum's int, an object in place of an
    /// array, text that is cut off, and two documents in a row.
    /// </summary>
    [Theory]
    [InlineData("""{"id":"3"}""")]
    [InlineData("""{"kind":99999999999}""")]
    [InlineData("""{"items":{}}""")]
    [InlineData("""{"id":3""")]
    [InlineData("{}{}")]
    public void UnreadableTextThrowsOrCountsAsMissing(string json)
    {
        Assert.ThrowsAny<JsonException>(() => RecordJson.Wire.Read<Shelf>(json));
        Assert.Null(RecordJson.Stored.ReadOrDefault<Shelf>(json));
    }

    [Fact]
    public void StoreAndCopyKeepMarkedFieldsAndShareNothing()
    {
        var shelf = new Shelf { items = [new() { rate = 1 }], Note = 4 };
        foreach (var copy in (Shelf[])[RecordCopy.Deep(shelf), RecordJson.Stored.Read<Shelf>(RecordJson.Stored.Write(shelf))])
        {
            // The hook has not run on the source shelf, whose `Percent` is still 0, so 100 shows
            // that it ran on each copy.
            Assert.Equal((4, 100), (copy.Note, copy.Percent));
            Assert.NotSame(shelf.items[0], copy.items![0]);
        }
    }

    [Fact]
    public void SettingsAreSavedOnPauseWithSecretsEnciphered()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        Assert.True(DataFolder.TryOpen(folder));
        Settings.SetInt("volume", 7);
        Settings.SetSecret("password", "open sesame");
        Application.SetPaused(true);
        // This is set after the pause has saved, so reopening the folder must lose it.
        Settings.SetString("unsaved", "x");

        Assert.True(DataFolder.TryOpen(folder));
        Assert.Equal((7, "open sesame", false), (Settings.GetInt("volume"), Settings.GetSecret("password"), Settings.HasKey("unsaved")));
        Assert.Equal("fallback", Settings.GetString("volume", "fallback"));
        Assert.DoesNotContain("sesame", File.ReadAllText(DataFolder.PathOf("settings.json")));
        DataFolder.Close();
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData("https://example.org/a", true)]
    [InlineData("mailto:a@example.org", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("/usr/bin/sh", false)]
    [InlineData("example.org", false)]
    public void OnlyWebAndMailLinksOpen(string url, bool opens) => Assert.Equal(opens, Browser.OpenUrl(url));

    [Fact]
    public void AFileThatCouldNotBeReadOnceIsReadTheNextTime()
    {
        var (before, folder) = (BuiltIn.Folder, Directory.CreateTempSubdirectory().FullName);
        var file = Path.Combine(folder, "lamp.sprite");
        File.WriteAllBytes(file, []);
        BuiltIn.Folder = folder;
        Assert.True(BuiltIn.Store.Contains<Sprite>("lamp"));
        File.Delete(file);
        // The empty file was enough for `Contains`. With the file gone the load must throw, and
        // that failure must not be remembered, or the load below would fail too.
        Assert.ThrowsAny<IOException>(() => BuiltIn.Load<Sprite>("lamp"));

        File.WriteAllBytes(file, PictureFile.Write([], 1));
        Assert.NotNull(BuiltIn.Load<Sprite>("lamp"));
        BuiltIn.Folder = before;
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// The base size is 1334 by 750. At 1.25 it becomes 1667.5 by 937.5, cut down to 1667 by 937.
    /// In a room only 696 high the width shrinks in proportion: 696 × 1334 / 750 = 1237.9, so 1237.
    /// A scale of 0 counts as 1.
    /// </summary>
    [Theory]
    [InlineData(1920, 1040, 1f, 1334, 750)]
    [InlineData(3840, 2100, 2f, 2668, 1500)]
    [InlineData(1920, 1040, 1.25f, 1667, 937)]
    [InlineData(1364, 696, 1f, 1237, 696)]
    [InlineData(1920, 1040, 0f, 1334, 750)]
    public void AWindowIsAsLargeAsThingsAreShownAndFitsWithItsFrame(
        int width, int height, float scale, int expectedWidth, int expectedHeight)
    {
        // The corner is not at zero, so a placement that ignores the room's origin fails the
        // `Contains` check.
        var room = SKRectI.Create(1, 31, width, height);
        var place = WindowPlace.In(room, scale);
        Assert.Equal(new SKSizeI(expectedWidth, expectedHeight), place.Size);
        Assert.True(room.Contains(place));
    }

    sealed class Item : ISerializationCallbacks
    {
        public string? name;
        public float rate;

        public int Percent { get; private set; }

        public void OnAfterDeserialize() => Percent = (int)(rate * 100);
    }

    /// <summary>
    /// The order of the public fields is the order on the wire, so moving one changes the expected
    /// text. The private `note` is kept by the store and by deep copies through its attribute.
    /// </summary>
    sealed class Shelf : ISerializationCallbacks
    {
        public Kind kind;
        public long id;
        public Item[]? items;
        public Item? first = null;

        [Stored] int note;

        public int Note { get => note; init => note = value; }
        public int Percent { get; private set; }

        public void OnAfterDeserialize() => Percent = items?.Sum(item => item.Percent) ?? 0;
    }
}

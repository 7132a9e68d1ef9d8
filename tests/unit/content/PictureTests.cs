/*
 * Checks picture paths from both ends against the real tables and the asset index. Path kinds
 * named in the client sources need a pattern, patterns must fit some indexed file, and table rows
 * must lead to a path that the index knows. Rows are turned into paths by the local function
 * Expect or carry a ready path, and IsDelivered decides on both. Misses are gathered first and
 * asserted at the end, so one run names them together. A separate test, which needs no tables,
 * sends a painted bitmap through its encoding and back.
 */
using System.Text.RegularExpressions;
using Korvane.Content;
using Korvane.Painter;
using Korvane.Tour;
using SkiaSharp;
using Thandry.Services.Assets;
using static MasterData.PathType;

namespace Korvane.Tests;

public sealed class PictureTests : ContentTest
{
    [Fact]
    public void EveryKindThatTheClientNamesHasAPattern()
    {
        GameData.UseReal();
        // Reads the sources as plain text, so a kind named in a comment or a string counts too.
        // Enum.Parse throws on a name that the enum lacks, which fails the test as well.
        var named = Directory.EnumerateFiles(Sources.PathOf("client"), "*.cs", SearchOption.AllDirectories)
            .SelectMany(file => Regex.Matches(File.ReadAllText(file), @"\bPathType\.(\w+)"))
            .Select(match => Enum.Parse<PathType>(match.Groups[1].Value));
        Assert.DoesNotContain(named, type => ResourcePaths.Get(type) == "");
    }

    [Fact]
    public void EveryPatternLeadsToFiles()
    {
        GameData.UseReal();
        BuiltContent.OpenLayouts();
        // Bundle names, raw entries and scrambled entries form one list, since a pattern may be
        // served by either sort of file.
        string[] files =
        [
            .. Indexer.GetAllAssetNames,
            .. Indexer.GetRawAssetEntries("").Concat(Indexer.GetScrambledAssetEntries("")).Select(entry => entry.Path),
        ];
        // Turns a pattern into a regular expression: the extension is cut off, the text between
        // placeholders is escaped, and each placeholder becomes ".+". A pattern
        // "Icon/{0}/img_{1}.png" would split into "Icon/", "/img_" and "", giving
        // "(^|/)Icon/.+/img_.+($|[./])". The match may start at any folder and must stop at a
        // slash, a dot or the end, so "Icon" does not fit "BigIcon". Kinds with an empty pattern
        // are left out.
        var empty =
            from type in Enum.GetValues<PathType>()
            let pattern = ResourcePaths.Get(type)
            let fixedParts = Regex.Split(Path.ChangeExtension(pattern, null), "{[^}]*}").Select(Regex.Escape)
            let shape = new Regex($"(^|/){string.Join(".+", fixedParts)}($|[./])", RegexOptions.IgnoreCase)
            where pattern != "" && !files.Any(shape.IsMatch)
            select $"{type}: {pattern}";
        Assert.True(!empty.Any(), string.Join('\n', empty));
    }

    /// <summary>
    /// The first case paints 27 by 24 pixels inside 61 by 47, the second fills the picture, and the
    /// third paints nothing; the decoded size must be 61 by 47 each time.
    /// </summary>
    [Theory]
    [InlineData(13, 7, 40, 31)] // Packed without its empty margins.
    [InlineData(0, 0, 61, 47)]
    [InlineData(0, 0, 0, 0)]
    public void APackedPictureHasItsSizeAndPlace(int left, int top, int right, int bottom)
    {
        using var painting = new Painting(new SKBitmap(61, 47, SKColorType.Rgba8888, SKAlphaType.Premul), 1);
        // Clear everywhere, then opaque inside the rectangle, so alpha alone tells where the paint
        // lies.
        painting.Pixels.Erase(SKColors.Empty);
        painting.Pixels.Erase(SKColors.Teal, new(left, top, right, bottom));

        using var packed = SKBitmap.Decode(painting.Encode());

        Assert.Equal(painting.Pixels.Info.Size, packed.Info.Size);
        // Compares alpha only: a shifted or cropped picture fails, a changed colour does not.
        for (var y = 0; y < packed.Height; y++)
            for (var x = 0; x < packed.Width; x++)
                Assert.Equal(painting.Pixels.GetPixel(x, y).Alpha, packed.GetPixel(x, y).Alpha);
    }

    [Fact]
    public void EveryRowHasItsPictures()
    {
        var tables = GameData.UseReal();
        BuiltContent.OpenLayouts();
        List<string> missing = [];
        // Tries each row with each kind and notes the paths that are not delivered. The row's
        // value is the first argument of the path and "1" the second, so a kind with two
        // placeholders is checked for its number 1 only.
        void Expect<TRow>(IEnumerable<TRow> rows, Func<TRow, object> argument, params PathType[] types) =>
            missing.AddRange(
                from row in rows
                from type in types
                let path = ResourcePaths.Format(type, [argument(row), "1"])
                where !IsDelivered(path)
                select $"{typeof(TRow).Name} {type}: {path}");

        Expect(
            tables.SubUnit,
            row => row.Id,
            AvatarLarge, AvatarLargeBreak, AvatarLargeSkin, AvatarLargeBreakSkin, AvatarLargeFaceHappy, AvatarLargeFaceSad,
            AvatarLargeFaceDiffSetting, AvatarThumbnail, AvatarThumbnailSkin);
        // Rows with an empty skeleton id have no skeleton to look for; without the condition they
        // would be reported as missing.
        Expect(tables.SubUnit.Where(row => row.SkeletonId != ""), row => row.SkeletonId, IdleSkeletonUnit, SkillSkeletonUnit);
        Expect(tables.Character, row => row.Id, CharacterThumbnail, CharacterName, CharacterNameHome);
        Expect(tables.Gallery, row => row.BgResourceId, CharacterArchiveBg);
        Expect(tables.Gallery, row => row.LogoResourceId, CharacterArchiveLogo);
        Expect(tables.ProduceNpc, row => row.ThumbnailId, AvatarThumbnail, AvatarLarge);
        Expect(tables.RaidNpc, row => row.ThumbnailId, AvatarThumbnail, AvatarLarge);
        Expect(tables.ConsumableItem, row => row.ThumbnailId, ItemThumbnail, ItemMiniThumbnail);
        Expect(tables.Medal, row => row.ThumbnailId, ItemThumbnail);
        Expect(tables.ViewToken, row => row.ThumbnailId, ItemThumbnail);
        Expect(tables.ViewOther, row => row.ThumbnailId, ItemThumbnail);
        Expect(tables.Equipment, row => row.ThumbnailId, EquipmentThumbnail);
        Expect(tables.EquipmentFragment, row => row.ThumbnailId, EquipmentFragmentThumbnail, ItemMiniThumbnail);
        // One background id serves two kinds, so each background must exist for whole equipment
        // and for fragments.
        Expect(tables.EquipmentThumbnailDisplay, row => row.BackgroundId, EquipmentBase, EquipmentFragmentBase);
        Expect(tables.BattleSkill, row => row.ThumbnailId, BattleSkillThumbnail);
        Expect(tables.PassiveSkill, row => row.ThumbnailId, BattleSkillThumbnail);
        Expect(tables.LinkSkill, row => row.ThumbnailId, BattleSkillThumbnail);
        Expect(tables.BattleUnitState, row => row.ResourceId, StatusEffectThumbnail);
        Expect(tables.ProfileEmblem, row => row.ResourceId, Emblem);
        Expect(tables.ProfileIcon, row => row.ResourceId, ProfileThumbnails);
        Expect(tables.ProfileIconFrame, row => row.ResourceId, ProfileFrame);
        Expect(tables.ProfileFrame, row => row.ResourceId, ProfileCardFrame, ProfileCardFrameThumbnail);
        // The front layer is demanded only of frames flagged as having one; the line above covers
        // the kinds that all frames need.
        Expect(tables.ProfileFrame.Where(row => row.IsFront), row => row.ResourceId, ProfileCardFrameFront);
        Expect(tables.PvpExDisplaySetting, row => row.ResourceId, ProfilePvpExFrame, GlobalMenuPvpExFrame);
        Expect(tables.ChatStamp, row => row.ResourceId, ChatStamp);
        Expect(tables.Photo, row => row.ResourceId, Still, StillThumbnail);
        Expect(tables.GuildIcon, row => row.ResourceId, GuildThumbnailFore);
        Expect(tables.GuildIconBackground, row => row.ResourceId, GuildThumbnailBack);
        Expect(tables.FlowerStandLevel, row => row.ThumbnailId, FlowerStandThumbnail);
        Expect(tables.CampaignLoginBonus, row => row.ResourceId, CampaignLoginBonusBackground);
        Expect(tables.CampaignMissionSchedule, row => row.ResourceId, CampaignMissionBanner);
        Expect(tables.CampaignMissionSchedule, row => row.ResourceHomeButtonId, CampaignMissionHomeButton);
        // These rows hold a finished path instead of an id, so they go straight to IsDelivered and
        // are reported by the bare path.
        missing.AddRange(tables.CampaignMissionTipsPage.Select(row => row.ResourcePath).Where(path => !IsDelivered(path)));
        // No table is read here: a few sample ids stand for the rows. They mix numbers with a
        // word, hence the row type object, and a miss is reported as "Object".
        Expect<object>([1, 13, 41, 100, 140, 20240501, "spring"], id => id, GachaBanner, GachaBackground, MissionGuideBanner);
        missing.AddRange(tables.TutorialTipsPage.Select(row => row.ResourcePath).Where(path => !IsDelivered(path)));
        Expect(tables.ProduceStage, row => row.StageResourceId, BattleBgMovie);
        // Only sub units with a skin must have a skill movie; dropping the condition would demand
        // one of all of them.
        Expect(tables.SubUnit.Where(row => row.HasSkin), row => row.Id, BattleSkillMovie);
        Expect(tables.SubUnit, row => row.Id, AvatarWhole, AvatarWholeBreak, AvatarWholeFaceHappy, AvatarWholeFaceSad);
        Expect(tables.EquipmentThumbnailDisplay, row => row.FrameId, EquipmentFrame, EquipmentFragmentFrame);
        Expect(tables.EquipmentPersonalThumbnailDisplay, row => row.FrameId, EquipmentFrame);
        // Personal displays are checked for the equipment kinds only, unlike the general displays,
        // which must have the fragment kinds too.
        Expect(tables.EquipmentPersonalThumbnailDisplay, row => row.BackgroundId, EquipmentBase);
        // The gift's thumbnail id is the id of a guild icon, and the picture is named after that
        // icon's resource id. Single throws when no icon or more than one has the id, which ends
        // the test before the gathered misses are printed.
        Expect(tables.GuildGift, row => tables.GuildIcon.Single(icon => icon.Id == row.ThumbnailId).ResourceId, GuildThumbnail);
        Expect(tables.GvgSite, row => row.BattleStatusMovieResourceId, GvgBattleStatusMovie);
        Expect(tables.MultiPvpMap, row => row.ResourceId, MultiPvpMapImage, MultiPvpMapThumbnail);
        Expect(tables.MultiPvpNpc, row => row.ThumbnailId, AvatarThumbnail);
        missing.AddRange(tables.GvgSite.Select(row => row.ToIconPath()).Where(path => !IsDelivered(path)));
        missing.AddRange(tables.RaidEncoreEventTipsPage.Select(row => row.ResourcePath).Where(path => !IsDelivered(path)));
        Expect(tables.Movie, row => row.ThumbnailId, MovieThumbnail);
        missing.AddRange(
            tables
                .Movie.Select(row => row.Path)
                .Concat(tables.HomeMovie.Select(row => row.Path))
                .Concat(tables.HomeSwitchSchedule.Select(row => row.MoviePath))
                .Where(path => !IsDelivered(path)));

        // Two rows of one table with the same picture id produce the same line, so repeats are
        // dropped from the message.
        Assert.True(missing.Count == 0, string.Join('\n', missing.Distinct()));
    }

    /// <summary>
    /// Ids are compared across the tables, not only within each, because these tables draw on
    /// common thumbnail kinds: a medal and a consumable item with the same thumbnail id would show
    /// the same picture. The numbers become text to stand in one list with the ids that are text
    /// already.
    /// </summary>
    [Fact]
    public void NoTwoThingsShareAPicture()
    {
        var tables = GameData.UseReal();
        string[] ids =
        [
            .. tables.ConsumableItem.Select(row => $"{row.ThumbnailId}"), .. tables.Medal.Select(row => $"{row.ThumbnailId}"),
            .. tables.EquipmentFragment.Select(row => $"{row.ThumbnailId}"), .. tables.ViewOther.Select(row => row.ThumbnailId),
        ];
        Assert.Distinct(ids);
    }

    /// <summary>
    /// Asks the index first and looks for a raw entry only when that fails; a path is missing when
    /// both say no.
    /// </summary>
    static bool IsDelivered(string path) => Indexer.Contains(path) || Indexer.GetRawAssetEntry(path) is not null;
}

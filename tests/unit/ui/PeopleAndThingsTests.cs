/*
 * Checks the widgets that show units, items, stage locks and notices against the real tables and
 * pictures. The constructor loads the tables, waits for the index and signs a player in, and xUnit
 * repeats that for each test because it makes a new instance. Tests then set up a widget or
 * publish a message through Broker.Default and read the widget or the messages it sends back.
 * Pictures arrive over several frames, so RunUntil has to come before any check that depends on
 * them.
 */
using Korvane.Town.Member;
using Pellox.AppConfigurations;
using Pellox.Common;
using Thandry.Services.Assets;
using static Pellox.Common.AvatarLargeMask;

namespace Korvane.Tests;

/// <summary>The widgets that show the game data, with its real pictures.</summary>
public sealed class PeopleAndThingsTests : DeliveredContentTest
{
    readonly MasterDataManager tables;

    public PeopleAndThingsTests()
    {
        tables = GameData.UseReal();
        Finish(Indexer.Ready());
        Fixture.SignIn(new() { sub_units = [Fixture.Unit(1), Fixture.Unit(2)] });
    }

    [Fact]
    public void OneThingShowsEveryKindOfItemInTurnAndNothingOfTheLastOne()
    {
        var thing = Show<CommonItemTypeThumbnail>("Thing");
        var tips = Hear<ActiveCommonTooltipMessage>();
        // The same widget is set up again for each type, so anything left from the type before
        // would show. Equipment is left out here and tried below with an id that has no entry.
        foreach (var type in Enum.GetValues<ItemType>().Except([ItemType.equipment]))
        {
            var id = type switch
            {
                ItemType.sub_unit_fragment or ItemType.profile_icon => Fixture.Neri,
                ItemType.medal => 301,
                ItemType.equipment_fragment => 3,
                _ => 1,
            };
            thing.Setup(type, id, 1234567);
            var loaders = thing.Node.GetAllBelow<UITextureLoader>();
            Assert.All(loaders, loader => Assert.True(loader.CurrentCallPath != "", $"{type} asks for no picture"));
            // A loader that has stopped loading may still have failed, so the end of loading is
            // awaited first and success is checked apart from it, with the path in the message.
            RunUntil(() => loaders.TrueForAll(loader => !loader.HasLoading));
            Assert.All(loaders, loader => Assert.True(loader.IsFinished, $"{type}: {loader.CurrentCallPath}"));
            // Just one of the alternative parts may be on, or the picture of an earlier type would
            // still be seen.
            Assert.Single(thing.itemThumbnail.Node.Parent!.Children, part => part.ActiveSelf);
            PointerScript.Click(thing.Node);
            Assert.Equal((type, id), (tips[^1].ItemType, tips[^1].Id));
        }
        Assert.Equal("1,234,567", thing.outerBottomText!.Value);

        tips.Clear();
        // An unknown id must clear the last picture, send no tooltip when clicked and report one
        // error instead of throwing.
        thing.Setup(ItemType.equipment, 999, 1);
        PointerScript.Click(thing.Node);
        Assert.Empty(tips);
        Assert.Null(Assert.Single(thing.Node.GetAllBelow<UITextureLoader>()).TargetRawImage.Sprite);
        Assert.Single(TakeErrors());
    }

    [Fact]
    public void ThousandsOfUnitsShareAFewCellsThatTellClickFromHold()
    {
        var list = Show<CommonAvatarThumbnailList>("PortraitList 378x500");
        var (clicks, holds) = (Hear<AvatarThumbnailClickMessage>(), Hear<AvatarThumbnailHoldMessage>());
        var avatars = tables.SubUnitAvatar.ToArray();
        list.Setup([.. Enumerable.Range(0, 3000).Select(Model)], possessionCount: 3000);
        list.ScrollToViewIndex(2000);
        Headless.Step();

        // Three thousand units have to do with 16 to 28 cells. The badges belong to the first
        // twenty units, so at unit 2000 a reused cell must have lost its badge.
        Assert.InRange(list.scroll.GetCellList().Count, 16, 28);
        Assert.Empty(list.Node.GetAllBelow<CommonBadge>());
        var cell = (CommonAvatarThumbnailCell)list.scroll.GetCellList().Single(cell => cell.Index == 2000);
        Assert.EndsWith($"/{avatars[2000 % avatars.Length].UnitId}", cell.avatarThumbnail.thumbnail.CurrentCallPath);
        PointerScript.Click(cell.Node);
        // Single on both lists also proves that a hold does not count as a click too, nor a click
        // as a hold.
        PointerScript.Hold(PointerScript.CenterOf(cell.Node), 1);
        Assert.Equal((2000, 2000), (Assert.Single(clicks).PlayerSubUnitId, Assert.Single(holds).PlayerSubUnitId));

        // The player owns units but none is listed, so the text must blame the filter.
        list.Setup([], possessionCount: 3000);
        Assert.True(list.commonListAlertMessageObj.ActiveSelf);
        Assert.Equal(list.emptyLocalizationKeyByFilter, list.emptyText.LocalizationKey);

        // Repeats the avatars as often as needed but gives each row its own PlayerSubUnitId, so
        // that a message names the row and not just the avatar.
        ThumbnailModel Model(int index) => new(avatars[index % avatars.Length]) { PlayerSubUnitId = index, IsBadge = index < 20 };
    }

    [Fact]
    public void AFaceThatArrivesLateDoesNotLandOnTheNextUnit()
    {
        var portrait = Show<AvatarLargeMask>("LargePortrait");
        portrait.Setup(101, faceType: FaceType.Happy);
        portrait.Setup(102);
        // Asks for the same face as the call that was overtaken. Once it is finished here, the
        // late face has had its chance to land on the first portrait, and the check means
        // something.
        var other = Show<AvatarLargeMask>("LargePortrait");
        other.Setup(101, faceType: FaceType.Happy);
        RunUntil(() => other.faceTextureLoader!.IsFinished && portrait.textureLoader.IsFinished);

        Assert.Equal((FaceType.Normal, FaceType.Happy), (portrait.CurrentFaceType, other.CurrentFaceType));
    }

    [Fact]
    public void OnlyTheLatestFigureStaysAndTapsAreAlwaysReleased()
    {
        var performer = Show<CommonUnitSkeleton>("LivePerformer autoAppealWaitSeconds=1");
        var appeals = Hear<UnitSkeletonCompleteAppealMessage>();
        List<int> done = [];
        performer.Setup(101, () => done.Add(101));
        // Overtakes the first call before its figure is there, so the callback for 101 must never
        // run. Waiting for two appeals shows that the automatic ones repeat.
        performer.Setup(102, () => done.Add(102), isAutoAppeal: true);
        Assert.True(IsBlocked);
        RunUntil(() => appeals.Count == 2);
        Assert.Equal([102], done);
        Assert.Single(performer.Node.GetAllBelow<MovingFigure>());

        performer.Setup(101);
        // Clearing right after Setup must lift the block on input and keep the figure from turning
        // up during the next second.
        performer.Clear();
        Headless.Run(1);
        Assert.Empty(performer.Node.GetAllBelow<MovingFigure>());
        Assert.False(IsBlocked);
    }

    [Fact]
    public void APerformerWithoutAFigureAnswersAsAPortrait()
    {
        // Empties one field in the row of unit 101, which leaves it without a figure. Replace
        // changes nothing when the text is not found, so this row has to follow the table if its
        // data changes.
        GameData.UseAmended(("SubUnit", rows => rows.Replace("\n101,101,agility,light,1,101,", "\n101,101,agility,light,1,,")));
        var performer = Show<PerformerFigure>("""
            Box 300 + PerformerFigure
              hop: Box + Tween
                skeleton: LivePerformer
                portrait: LargePortrait
            """);
        var isDone = false;
        performer.Setup(Fixture.Neri, () => isDone = true);
        // The callback has to run for the portrait as well, or whoever waits for the performer
        // would wait for ever. Sigh at the end must simply get by without a figure.
        RunUntil(() => isDone);
        Assert.Empty(performer.Node.GetAllBelow<MovingFigure>());
        Assert.True(performer.portrait.Node.ActiveInHierarchy);
        performer.Sigh();
    }

    /// <summary>
    /// Shop opens once stage 2 is cleared and RaidBoss once 13 is. At 12 RaidBoss is still locked
    /// but opens with UnlockFunctionMessage, while Shop at 1 is not moved by it.
    /// </summary>
    [Theory]
    [InlineData("Shop", 1, true, true)]
    [InlineData("Shop", 2, false, false)]
    [InlineData("RaidBoss", 12, true, false)]
    [InlineData("RaidBoss", 13, false, false)]
    public void StageLockOpensWithItsStageOrOnTheStageScreen(string key, int cleared, bool isLocked, bool staysLocked)
    {
        // Two tiles with the same key show that one message reaches every lock and not just the
        // first.
        var tiles = new[] { ShowTile(), ShowTile() };
        Fixture.The<ProduceEntity>().SetClearedMaxStageId(cleared);
        Fixture.The<PlayerEntity>().PublishMessage();
        Assert.All(tiles, tile => Assert.Equal(isLocked, tile.IsLocked));
        Broker.Default.Publish(new UnlockFunctionMessage());
        Assert.All(tiles, tile => Assert.Equal(staysLocked, tile.IsLocked));

        // With the stage back at 1 and Clear called, a key that was opened still counts as
        // unlocked, so the answer does not come from the stage. World 2 has opened nothing yet and
        // answers false.
        Fixture.The<ProduceEntity>().SetClearedMaxStageId(1);
        CommonStageLock.Clear();
        Assert.Equal(!staysLocked, CommonStageLock.IsUnlocked(key));
        WorldSettings.CurrentWorldId = 2;
        Assert.False(CommonStageLock.IsUnlocked(key));

        CommonPushButton ShowTile() => Show<CommonPushButton>($"Tile @button.on icon=shop\n  StageLock key={key}");
    }

    [Fact]
    public void ADestroyedLockGivesTheBackKeyBack()
    {
        var holds = Hear<BackButtonSuppressMessage>();
        Show<CommonStageLock>("StageLock key=Shop isDisableBackKey").Node.DestroyNow();
        Assert.Equal([true, false], holds.Select(hold => hold.IsSuppress));
    }

    [Fact]
    public void OutfitsAreKeptForEachWorldApart()
    {
        var skins = ComponentLocator.Get<AvatarSkinSettings>();
        skins.SetEnableRealSkinMode(101, true);
        // Read before the world changes, because the key depends on the current world. The entry
        // of world 1 must stay as it was after unit 102 is set in world 2.
        var firstKey = PlayerPrefsKeys.AvatarSkinMode;
        WorldSettings.CurrentWorldId = 2;
        Assert.False(skins.IsEnabledRealSkinMode(101));
        skins.SetEnableRealSkinMode(102, true);
        Assert.Equal("""{"settingList":[{"subUnitId":101,"skinMode":1}]}""", Settings.GetString(firstKey));
    }

    [Fact]
    public void ParameterBoxCountsUpToWhatChanged()
    {
        var box = Show<CommonParameterBox>("ParameterBox");
        // Only differences are shown: 1340 is 1,240 above the first unit's power. The expected
        // text has a true minus sign, not a hyphen, before 0.5%.
        var after = Fixture.Unit(1, power: 1340);
        (after.base_parameter.strength, after.special_parameter.absorption_hp_percentage) = (3, -0.5f);
        Broker.Default.Publish(new ShowParameterBoxMessage(Fixture.Unit(1), after));
        PointerScript.Click(Vector2.Zero);
        Headless.Run(1);
        Assert.Equal("Presence +1,240 Might +3 HP Drain −0.5%", string.Join(' ', box.Node.GetAllBelow<Text>().Select(text => text.Value)));
        PointerScript.Click(Vector2.Zero);
        Assert.True(box.IsStandby);

        // Equal units have nothing to count up, so the box stays on standby.
        ParameterBoxHelper.ShowParameterBox(after, after);
        Assert.True(box.IsStandby);
    }

    [Fact]
    public void StillsWaitForTheirSuppressorAndForSheetsAndOutliveUnknownOnes()
    {
        var notices = Show<StillNoticeHandler>("StillNotices waitsForSheets").Node.GetAllBelow<StillNoticeElement>();
        var suppressor = new Node("Draw").Add<SmallState>();
        var sheets = ComponentLocator.Get<ViewLayerQueue>();
        Broker.Default.Publish(new GetStillSuppressMessage(suppressor, true));
        Broker.Default.Publish(new GetStillMessage([901, 902, 903, 1, 2, 3, 4]));
        Headless.Step(2);
        Assert.DoesNotContain(notices, notice => notice.IsPlaying);

        // Destroying the suppressor is enough to release its hold without a second message. The
        // sheets still hold the notices back, so both have to go before anything plays.
        suppressor.Node.Destroy();
        Headless.Step(2);
        Assert.DoesNotContain(notices, notice => notice.IsPlaying);

        sheets.Node.Destroy();
        // The fourth real still comes last, so seeing its name proves that the three unknown ids
        // before it did not stop the queue. Each of those leaves one error.
        RunUntil(() => notices.Exists(notice => notice.nameText.Value == tables.Photo.FirstOrDefault(4)!.Name));
        RunUntil(() => notices.TrueForAll(notice => !notice.IsPlaying));
        Assert.Equal(3, TakeErrors().Count);
    }

    [Fact]
    public void UnselectableUnitIsExplainedReasonByReason()
    {
        Assert.Equal("", AvatarThumbnailUtility.CreateUnselectableToastMessage(1));
        Fixture.The<DeckEntity>().Update(Fixture.DeckOf(1, 1));
        Assert.True(AvatarThumbnailUtility.IsAssignedAnyDeck(1, out _, out _));
        Assert.False(AvatarThumbnailUtility.IsAssignedAnyDeck(2, out _, out _));
        // The reasons follow a first line that is not compared, one to a line and in this order.
        Assert.EndsWith(
            "\nIn a Cast\nOn Voice Rest", AvatarThumbnailUtility.CreateUnselectableToastMessage(1, isDuringBreedCoolTime: true));
    }

    [Fact]
    public void TagWindowFoldsOutAndAway()
    {
        var window = Show<CommonUnitTagWindow>("UnitTags");
        window.Setup(tables.UnitTag.Take(2));
        // Each value is checked before the click that changes it: closed at the start, open after
        // the first click, closed after the second. The half second lets the fade reach its exact
        // end.
        foreach (var alpha in new[] { 0f, 1, 0 })
        {
            Headless.Run(0.5f);
            Assert.Equal(alpha, window.content.Node.Alpha);
            PointerScript.Click(window.button.Node);
        }
    }

    /// <summary>
    /// The frame reaches 200 and 100 units from its centre and the box is 100 wide, so the box's
    /// centre may go to 150 and 50 at most. In the first case right=-30 is pulled back to 150,
    /// while top=10 already fits and stays at 100-10-50=40. The last case fits on both axes and
    /// must not move.
    /// </summary>
    [Theory]
    [InlineData("right=-30 top=10", 150, 40)]
    [InlineData("left=-30 bottom=-5", -150, -50)]
    [InlineData("left=100 top=50", -50, 0)]
    public void WidgetIsPushedIntoItsFrame(string place, float x, float y)
    {
        var frame = Show<RectMask>($"Box 400x200 + RectMask\n  Box 100 {place}").Node;
        frame.Children[0].Rect.FitInReferenceRect(frame.Rect);
        Assert.Equal(new(x, y), frame.Children[0].Rect.CanvasBounds.Center);
    }

    /// <summary>
    /// Searches below the root and includes inactive nodes, because some of these widgets start
    /// hidden.
    /// </summary>
    static T Show<T>(string layout) where T : class => WidgetTest.Show(layout).GetBelow<T>(includeInactive: true)!;

    /// <summary>
    /// The list goes on filling after it is returned, so this has to be called before the messages
    /// are published.
    /// </summary>
    static List<T> Hear<T>()
    {
        List<T> heard = [];
        Broker.Default.Subscribe<T>(heard.Add);
        return heard;
    }
}

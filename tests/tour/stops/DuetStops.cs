/*
 * Plays the Duet from choosing a lead and a partner to taking or refusing the result, including
 * payment, a free start by pass or video, and resuming an open Duet. OpenDuet leads each stop to
 * the Duet's view and ChoosePartner picks from the partner list; once the song has played,
 * GoOnToTheChoice moves on to the view where the result is kept or taken. Counts of items and the
 * lead's record are noted before the step that should change them and compared afterwards.
 * IsBreeding reads the client's own entity and tells whether a Duet is open.
 */
using Korvane.Network.Entities;
using Korvane.Services;
using Korvane.Town.Breed;
using Korvane.Town.Member;
using Pellox.Outside;
using Thandry.Services.Network;
using static Korvane.Tour.GrowthStops;

namespace Korvane.Tour;

static class DuetStops
{
    const int PluckDrop = 24, GraceDrop = 62, DuetSheet = 27;

    static bool IsBreeding => EntityRepository.Get<PlayerBreedEntity>().IsBreeding;

    [Stop]
    public static void DuetTaken(GameSession game)
    {
        var lead = OpenDuet(game, Preset.Mid);
        // The drop depends on the lead: a TalentType of vitality uses item 62, any other item 24.
        // Both counts are noted before anything is spent.
        var (sheets, dropId) = (Held(DuetSheet), lead.character.TalentType == UnitTalentType.vitality ? GraceDrop : PluckDrop);
        var drops = Held(dropId);
        // Clicked with no partner chosen yet, to picture how the game answers that.
        game.Click("@duet.sing");
        game.Picture("alone");
        game.Click("nobody");
        game.Picture("partners");
        var portrait = game.Layer<TownBreedPartnerSelectLayer>().list.Node.GetBelow<AvatarThumbnail>()!;
        // A long press opens the partner's details from within the Duet. There createUnitButton
        // has to be off, although the same layer can be reached elsewhere.
        PointerScript.Hold(PointerScript.CenterOf(portrait.Node), 1);
        game.Settle();
        game.Picture("partner");
        game.Expect(!game.Layer<TownMemberSubUnitDetailLayer>().createUnitButton.IsInteractable, "stubs stay in the hand that holds them");
        game.Back();
        // Wants a partner that is neither resting nor at the limit of Duets, so that no recovery
        // has to be paid for first.
        ChoosePartner(game, record => record is { IsCoolDown: false, IsMaxBredCount: false });

        game.Click(game.Layer<TownBreedLayer>().fragmentSlots[0]);
        game.Click("holdButton", 1);
        game.Click("holdButton", 2);
        game.Picture("stubs");
        game.Click("@dialog_button_decision");
        game.Click("talentTypeItemSlot");
        game.Click(ItemType.consumable_item.ToName(dropId));
        game.Picture("drops");
        game.Click("@dialog_button_decision");
        game.Picture();

        game.Click("@duet.skills");
        game.Picture("songs");
        game.Click("@unit_passive_skill");
        game.Picture("knacks");
        game.Back();
        game.Click("@duet.sing");
        game.Picture("price");
        game.Click("@duet.odds");
        game.Picture("odds");
        game.Back();
        // The first click on this control showed the price; this one, after the odds have been
        // looked at and put away, accepts it.
        game.Click("@duet.sing");
        // The sheets only have to be fewer, as their price may vary, but exactly one drop must be
        // gone.
        game.Expect(IsBreeding && Held(DuetSheet) < sheets && Held(dropId) == drops - 1, "the Duet is paid for");
        Headless.Run(0.6f);
        game.Picture("singing");
        game.WaitFor(() => game.Shows("@away.on"), "the limits to have risen");
        game.Settle();
        game.Picture("limits");
        GoOnToTheChoice(game);

        game.Picture("choice");
        game.Click("@duet.compare");
        game.Picture("compare");
        game.Back();
        game.Click("@duet.keep");
        game.Click("@dialog_button_cancel");
        game.Click("@duet.take");
        game.Picture("take");
        // Read while the choice's layer is still there, because the decision below leaves it.
        var sung = game.Layer<TownBreedSkillSelectLayer>().Properties.AfterBreedUnitInfoModel!;
        game.Click("@dialog_button_decision");
        game.Expect(!IsBreeding && game.TopViewName == "TownMember", "the choice leads back to the troupe");
        // The unit is looked up again by its id and compared with the promised result by talent
        // and by the level of its first battle skill.
        game.Expect(Unit(lead.id).character is var now && now.TalentType == sung.TalentType
            && now.BattleSkillLevels[0] == sung.BattleSkillModels[0].BattleSkillLevel, "the lead is as sung");
        game.Picture("taken");
    }

    [Stop]
    public static void DuetTakenUpAgain(GameSession game)
    {
        var lead = OpenDuet(game, Preset.Veteran);
        // The lead is kept as text, so that one comparison at the end covers everything written in
        // the record, even if the object itself changes meanwhile.
        var (before, stubs) = (RecordJson.Inert.Write(lead), ItemType.sub_unit_fragment.ToPossession(lead.character.unit_id));
        game.Click("nobody");
        ChoosePartner(game, record => record is { IsCoolDown: false, IsMaxBredCount: false });
        // This player has a pass, so the button starts the Duet at once, without a video.
        game.Click("advertisementButton");
        game.Expect(IsBreeding, "a pass brings a free Duet");

        // No table makes anybody forget, but the server may say so.
        game.Services.Game.EditPlayer(ledger => ledger.Player.OpenDuet!.LearntKnackIds.RemoveAt(0));
        // The ledger was changed behind the running game, so the game is started anew and signs in
        // to load the Duet with one Knack fewer.
        game.Start();
        game.SignIn();
        // Puts away whatever greets the player, one view at a time, until the open Duet brings up
        // its choice by itself.
        for (game.WaitForGreeting(); game.TopViewName != TownBreedSkillSelectProperties.ViewName; game.WaitForGreeting())
            game.Back();
        game.Picture();
        var sung = game.Layer<TownBreedSkillSelectLayer>().Properties.AfterBreedUnitInfoModel!;
        // Exactly one, because exactly one learnt id was taken out of the ledger.
        game.Expect(sung.PassiveSkillModels.Count(knack => knack.SkillChangeType == SkillChangeType.Forget) == 1, "a lost Knack is marked");
        game.Click("@duet.keep");
        game.Click("@dialog_button_decision");
        game.WaitFor(() => game.Shows("@away.on"), "the stubs");
        game.Settle();
        game.Picture("stubs");
        game.Click("@away.on");
        game.WaitForTown();
        // Refusing the result must leave the lead's record word for word the same and pay in stubs
        // instead.
        game.Expect(!IsBreeding && RecordJson.Inert.Write(Unit(lead.id)) == before
            && ItemType.sub_unit_fragment.ToPossession(lead.character.unit_id) > stubs, "the lead is as before, with more stubs");
    }

    [Stop]
    public static void DuetPartnersSorted(GameSession game)
    {
        OpenDuet(game, Preset.Mid);
        game.Click("nobody");
        game.TryListTools();
    }

    [Stop]
    public static void DuetStubsSorted(GameSession game)
    {
        OpenDuet(game, Preset.Mid);
        game.Click(game.Layer<TownBreedLayer>().fragmentSlots[0]);
        game.TryListTools();
    }

    [Stop]
    public static void DuetWithARestedPartner(GameSession game)
    {
        OpenDuet(game, Preset.Mid);
        var seaGlass = ItemType.hime.ToPossession();
        game.Click("nobody");
        // Both conditions are needed, because the rest and the number of Duets are bought off
        // separately below.
        var partner = ChoosePartner(game, record => record is { IsCoolDown: true, IsMaxBredCount: true });
        game.Picture("rest");
        game.Click("CommonCoinConfirmDialogLayer/MainAnswer");
        game.Picture("rested");
        game.Back();
        // Found by id this time, since the paid rest means the partner no longer meets the
        // condition used above.
        ChoosePartner(game, record => record.id == partner.id);
        game.Picture("voice");
        game.Click("@duet.recover");
        game.Click("CommonCoinConfirmDialogLayer/MainAnswer");
        // The partner object from the first choice is asked again without a new lookup, so this
        // relies on its BreedRecord showing the current state.
        game.Expect(partner.BreedRecord is { IsCoolDown: false, BredCount: 0 } && ItemType.hime.ToPossession() < seaGlass,
            "the voice is fresh and paid for");

        // A choice that the server does not take can be left, and comes again.
        game.Click("@duet.sing");
        game.Click("@duet.sing");
        game.Click("startEffect/Hurry");
        game.Click("hurry");
        GoOnToTheChoice(game);
        game.Click("@duet.take");
        // Set only now, right before the decision it is meant to refuse.
        game.Services.Faults.Add("/api/unit/breed/choice=Korvane.Player.SameNameError:1");
        game.Click("@dialog_button_decision");
        game.Back();
        game.Picture("later");
        game.Click("@duet.later");
        // The button that normally leads to a new Duet must lead to the unfinished choice instead.
        game.Click("breedButton");
        game.Expect(game.TopViewName == TownBreedSkillSelectProperties.ViewName, "the open Duet comes first");
    }

    [Stop]
    public static void DuetForAVideo(GameSession game)
    {
        game.GoToTown();
        // Without passes the button offers a video. The restart makes the game load the changed
        // player before the Duet is opened.
        game.Services.Game.EditPlayer(ledger => ledger.Player.Passes.Clear());
        game.Start();
        OpenDuet(game, Preset.Mid);
        var sheets = Held(DuetSheet);
        game.Click("nobody");
        ChoosePartner(game, record => record is { IsCoolDown: false, IsMaxBredCount: false });
        game.Picture();
        game.Click("@duet.pass");
        game.Expect(game.TopViewName == "TownStageUpPass", "the ticket that spares the ads is offered");
        game.Picture("pass");
        game.Back();
        // The first video is broken off and must not start a Duet; the second runs to its thanks,
        // and only that one may.
        StartVideo(game);
        game.Click("@video.stop");
        game.Back();
        game.Expect(!IsBreeding, "half a video brings nothing");

        StartVideo(game);
        game.WaitFor(() => game.Shows("@video.thanks"), "the end of the video");
        game.Click("@video.done");
        game.WaitFor(() => game.TopViewName == "TownBreedEffect", "the Duet");
        game.Expect(IsBreeding && Held(DuetSheet) == sheets, "the Duet is free");
    }

    static long Held(int itemId) => ItemType.consumable_item.ToPossession(itemId);

    static UnitPlayerSubUnit OpenDuet(GameSession game, Preset preset)
    {
        OpenFromHub(game, preset, "breedButton", unit => !unit.character.IsLockedBreed);
        // The lead is read from the opened layer, so callers get the unit that the hub really
        // chose.
        return Unit(game.Layer<TownBreedLayer>().Properties.BasePlayerSubUnitId);
    }

    /// <summary>Clicks the strongest who fits.</summary>
    static UnitPlayerSubUnit ChoosePartner(GameSession game, Func<UnitPlayerBreedSubUnit, bool> fits)
    {
        var layer = game.Layer<TownBreedPartnerSelectLayer>();
        // Places are numbered before fits is asked, so they count those who don't fit: if the two
        // strongest are unsuitable and the third is not, place is 2, the third cell. This holds
        // while the list shows everyone but the lead, strongest first. First throws if nobody
        // fits.
        var (place, partner) = Troupe.Performers.SubUnits.Where(unit => unit.id != layer.Properties.BasePlayerSubUnitId)
            .OrderByDescending(unit => unit.character.total_battle_point).Index().First(entry => fits(entry.Item.BreedRecord!));
        game.ClickCell(layer.list.scroll, place);
        return partner;
    }

    static void GoOnToTheChoice(GameSession game)
    {
        game.Click("nextButton");
        // The close button becomes active only when the result has been shown, so it marks the end
        // of the effect.
        game.WaitFor(() => game.Layer<TownBreedEffectLayer>().completeEffect.closeButton.Node.ActiveSelf, "the result");
        game.Picture("result");
        game.Click("@duet.choose");
    }

    static void StartVideo(GameSession game)
    {
        // Pressed without waiting for rest, then run for one second, so the video is under way but
        // not finished when the caller goes on.
        game.Press(game.Find("advertisementButton"));
        game.WaitFor(() => Scenes.Find<VideoWindow>() is not null, "the video");
        Headless.Run(1);
    }
}

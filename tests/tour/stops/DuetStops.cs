using Korvane.Network.Entities;
using Korvane.Town.Breed;
using Thandry.Services.Network;

namespace Korvane.Tour;

static class DuetStops
{
    [Stop]
    public static void Duet(GameSession game)
    {
        game.GoToTown();
        var unit = EntityRepository.Get<PlayerUnitEntity>().SubUnits[0];
        game.Open("TownBreed", new TownBreedProperties { BasePlayerSubUnitId = unit.id });
        game.Picture("a-empty");
        game.Click("nobody");
        game.Picture("a-partners");
        game.Click("holdButton", 1);
        game.Click(game.Layer<TownBreedLayer>().fragmentSlots[0]);
        game.Click("holdButton", 1);
        game.Click("holdButton", 2);
        game.Picture("a-stubs");
        game.Click("@dialog_button_decision");
        game.Click("talentTypeItemSlot");
        game.Click(ItemType.consumable_item.ToName(24));
        game.Picture("a-drops");
        game.Click("@dialog_button_decision");
        game.Picture("a-ready");
        game.Click("@duet.skills");
        game.Picture("a-songs");
        game.Click("@unit_passive_skill");
        game.Picture("b-knacks");
        game.Back();
        game.Click("@duet.sing");
        game.Picture("b-confirm");
        game.Click("@duet.odds");
        game.Picture("b-odds");
        game.Back();
        game.Click("@duet.sing");
        Headless.Run(1.2f);
        game.Picture("b-singing");
        game.WaitFor(() => game.Shows("@away.on"));
        game.Picture("b-limits");
        game.Click("nextButton");
        Headless.Run(1);
        game.Picture("b-outcome");
        game.Click("@duet.choose");
        game.Picture("c-choice");
        game.Click("@duet.compare");
        game.Picture("c-compare");
        game.Back();
        game.Click("@duet.take");
        game.Picture("c-take");
        game.Back();
        game.Click("@duet.keep");
        game.Click("@dialog_button_decision");
        Headless.Run(1);
        game.Picture("c-stubs");
    }
}

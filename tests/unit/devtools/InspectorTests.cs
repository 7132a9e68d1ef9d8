/*
 * Signs in with two units, opens the development overlay by keys and reads its text, first for the
 * entities held and then for the messages published.
 */
using Pellox.AppConfigurations;
using Pellox.Development;
using static Korvane.Tests.Fixture;

namespace Korvane.Tests;

public sealed class InspectorTests : ContentTest
{
    [Fact]
    public void TheOverlayShowsEntitiesAndTheMessagesThatPass()
    {
        GameData.UseReal();
        SignIn(new() { sub_units = [Unit(1), Unit(2)], player_decks = [DeckOf(1, 1)] });
        Deployment.IsDevelopment = true;
        var tools = DebugBook.Create();
        PointerScript.Press(Key.F3);
        PointerScript.Press(Key.F4);
        Assert.Contains("PlayerUnit: subUnits 2", tools.text.Value);

        PointerScript.Press(Key.F4);
        // Two items of different types in one update must be counted as two messages, hence ×2.
        new[] { Item(ItemType.money, 0, 1), Item(ItemType.gem, 0, 1) }.ToItemsUpdateEntity();
        RunUntil(() => tools.text.Value.Contains("UpdatePlayerEntityMessage ×2"), seconds: 1);
    }
}

namespace Pellox.Development;

/// <summary>Sets off the notices that follow a change of the player's state.</summary>
public sealed class GalleryChanges : Component
{
    /// <summary>Those notices, for where no resident layer has brought them.</summary>
    [Prototype] public Node notices = null!;

    Node? copy;

    public void Train(bool isEverything)
    {
        var after = new UnitPlayerSubUnit { character = { total_battle_point = 1240 }, base_parameter = { strength = 6 } };
        (after.battle_parameter.max_hp, after.special_parameter.absorption_hp_percentage) = (1280, -0.5f);
        if (isEverything)
            after.battle_parameter = new() { max_hp = 1280, min_attack = 28, max_attack = 41, defense = -7, accuracy = 3, patience = 12 };
        Broker.Default.Publish(new ShowParameterBoxMessage(new(), after));
    }

    public void ObtainStills() => Broker.Default.Publish(new GetStillMessage([1, 4, 5, 6]));

    protected override void OnStart()
    {
        if (ComponentLocator.GetOrNull<CommonParameterBox>() is null)
            copy = notices.Copy(Node.Root);
    }

    protected override void OnDestroyed() => copy?.Destroy();
}

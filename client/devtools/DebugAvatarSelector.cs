namespace Pellox.Development;

/// <summary>Fills the list beside it with every performer, in the order of their ids.</summary>
public sealed class DebugAvatarSelector : Component
{
    public Dropdown dropDown = null!;

    SubUnitData[] units = [];

    public SubUnitData Current => units[dropDown.Value];

    /// <summary>Goes round at either end.</summary>
    public void Step(int by) => dropDown.Value = (dropDown.Value + by + units.Length) % units.Length;

    protected override void OnCreated()
    {
        units = [.. MasterDataManager.Current.SubUnit.OrderBy(unit => unit.Id)];
        dropDown.Setup(units.Select(unit => $"{unit.Id}_{unit.FirstAvatar?.Name}"));
    }
}

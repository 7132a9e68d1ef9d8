namespace MasterData;

/// <summary>A row that can be found by its id.</summary>
public interface IMasterData
{
    string TableName { get; }
    int Id { get; }
}

/// <summary>A row that can be found by a 64-bit id.</summary>
public interface ILongMasterData
{
    string TableName { get; }
    long Id { get; }
}

using System.Reflection;
using System.Text;
using System.Text.Json;

namespace Korvane.Engine;

sealed class RecordCodec<T>(RecordJson json) : Codec<T>
{
    readonly Func<object> create = RecordFields.Factory(typeof(T), json.RunsRecordCode);

    // Made at first use, so that records may contain lists of each other.
    Member[] Members => field ??= [.. RecordFields.Of(typeof(T), json.IsStored).Select(MemberFor)];

    public override T Read(ref Utf8JsonReader reader)
    {
        Expect(ref reader, JsonTokenType.StartObject);
        var (record, members, expected) = (create(), Members, 0);
        while (reader.Read() && reader.TokenType != JsonTokenType.EndObject)
        {
            var index = Find(ref reader, members, expected);
            reader.Read();
            if (index < 0)
            {
                // Passes over the whole value, nested objects included. The expected position
                // stays, since no field was used up.
                reader.Skip();
                continue;
            }
            // A null leaves the field as the factory made it, and Finish then treats it like an
            // absent one.
            if (reader.TokenType != JsonTokenType.Null)
                members[index].Read(ref reader, record);
            expected = index + 1;
        }
        return Finish(record);
    }

    public override void Write(Utf8JsonWriter writer, T value)
    {
        object record = value!;
        // Must come before the members are written, since the callback may still change the
        // fields.
        if (json.RunsRecordCode)
            (record as ISerializationCallbacks)?.OnBeforeSerialize();
        writer.WriteStartObject();
        foreach (var member in Members)
            member.Write(writer, record);
        writer.WriteEndObject();
    }

    public override T Empty() => Finish(create());

    // Members nearly always come in the order of the fields, so the first comparison is the only one.
    static int Find(ref Utf8JsonReader reader, Member[] members, int expected)
    {
        // Starts at the expected member and wraps around once. With three members and 2 expected,
        // it tries 2, 0, 1; after the last member expected is 3, which wraps to 0.
        for (var i = expected; i < expected + members.Length; i++)
        {
            var index = i < members.Length ? i : i - members.Length;
            if (reader.ValueTextEquals(members[index].Name))
                return index;
        }
        return -1;
    }

    T Finish(object record)
    {
        foreach (var member in Members)
        {
            if (member.IsFilledWhenAbsent)
                member.Fill(record);
        }
        if (json.RunsRecordCode)
            (record as ISerializationCallbacks)?.OnAfterDeserialize();
        return (T)record;
    }

    /// <summary>
    /// The field's type is known only at run time, so the generic member is made by reflection,
    /// once per field.
    /// </summary>
    Member MemberFor(FieldInfo field) => (Member)Activator.CreateInstance(typeof(Member<>).MakeGenericType(field.FieldType), field, json)!;
}

/// <summary>One field of a record.</summary>
abstract class Member(FieldInfo field, RecordJson json)
{
    public byte[] Name { get; } = Encoding.UTF8.GetBytes(field.Name);

    /// <summary>A record that holds one of its own kind is left unset, or it would never end.</summary>
    protected bool HasStandIn { get; } = !json.IsStored && field.FieldType != field.DeclaringType;

    public bool IsFilledWhenAbsent { get; protected init; }

    public abstract void Read(ref Utf8JsonReader reader, object record);

    public abstract void Write(Utf8JsonWriter writer, object record);

    public abstract void Fill(object record);
}

sealed class Member<TField> : Member
{
    readonly FieldAccess<TField> access;
    readonly Codec<TField> codec;

    public Member(FieldInfo field, RecordJson json) : base(field, json)
    {
        (access, codec) = (RecordFields.Access<TField>(field), json.CodecOf<TField>());
        var keepsInitialValue = typeof(TField).IsValueType || (typeof(TField) == typeof(string) && json.RunsRecordCode);
        IsFilledWhenAbsent = HasStandIn && !keepsInitialValue;
    }

    public override void Read(ref Utf8JsonReader reader, object record) => access(record) = codec.Read(ref reader);

    public override void Write(Utf8JsonWriter writer, object record)
    {
        var value = access(record);
        if (value is null && !HasStandIn)
            return;
        writer.WritePropertyName(Name);
        codec.Write(writer, value ?? codec.Empty());
    }

    /// <summary>
    /// Replaces only null, so values that were read or set by the record itself survive.
    /// </summary>
    public override void Fill(object record) => access(record) ??= codec.Empty();
}

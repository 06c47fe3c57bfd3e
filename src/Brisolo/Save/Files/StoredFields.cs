/*
 * Stores plain classes by reflection over their public fields. SaveFile calls Check first, then
 * Read, and Write at each save. Writing is left to the serializer, but reading goes field by
 * field: ReadObject starts from a new object and TryRead picks the reader for each type, calling
 * back into itself for items and nested classes. So a damaged value costs only itself, not the
 * file. The readers rely on Check having refused numbers without a range.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Brisolo.Save;

/// <summary>
/// A plain class as JSON: its public fields under their names. They may be numbers, each with its <see cref="WithinAttribute"/>,
/// switches, texts, dates, enums, further such classes, and lists, arrays and dictionaries of these. A field that is
/// missing or can't be read keeps what a new object holds.
/// </summary>
public static class StoredFields
{
    /// <summary>
    /// Enums are stored by name, so reordering their members doesn't change old files. Named
    /// literals let NaN or infinity be written instead of making the whole save throw. Properties
    /// without a setter are left out.
    /// </summary>
    static readonly JsonSerializerOptions Layout = new()
    {
        IncludeFields = true,
        IgnoreReadOnlyProperties = true,
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        Converters = { new JsonStringEnumConverter() },
    };

    public static string Write<T>(T value) => JsonSerializer.Serialize(value, Layout);

    /// <summary>Throws when the text holds none of the fields.</summary>
    public static T Read<T>(string text)
    {
        using var stored = JsonDocument.Parse(text);
        JsonElement root = stored.RootElement;
        // One known field is enough. An empty object must fail rather than pass as a new one,
        // because only an exception makes the caller turn to the file's copy.
        return FieldsOf(typeof(T)).Any(field => root.TryGetProperty(field.Name, out _))
            ? (T)ReadObject(typeof(T), root)
            : throw new FormatException("There is nothing in it.");
    }

    /// <summary>Throws for a class that would be stored wrongly or read unchecked: its author learns that at the first start.</summary>
    public static void Check(Type type)
    {
        // A compiler-generated getter marks an auto-property. With a setter it would be written
        // but never read back, since reading visits fields only. Computed properties pass.
        if (type.GetProperties().FirstOrDefault(property => property.GetMethod!.IsDefined(typeof(CompilerGeneratedAttribute))) is { } lost)
            throw new NotSupportedException($"{type.Name}.{lost.Name} must be a field to be stored.");
        foreach (FieldInfo field in FieldsOf(type))
        {
            Type inner = field.FieldType;
            // Unwraps nested collections down to what they finally hold: Dictionary<int,
            // List<float>> gives List<float>, then float, which needs a range on the field.
            while (ItemOf(inner) is { } item)
                inner = item;
            if (IsNumber(inner) && RangeOf(field) == null)
                throw new NotSupportedException($"{type.Name}.{field.Name} needs its range: [Within(least, most)].");
            // Refuses structs such as decimal or byte, nullable numbers, interfaces and generic
            // classes.
            if (!IsNumber(inner) && !IsSingle(inner) && (inner.IsGenericType || !inner.IsClass))
                throw new NotSupportedException($"{type.Name}.{field.Name} is of a kind that can't be stored.");
            if (inner.IsClass && !IsSingle(inner))
                Check(inner);
        }
    }

    static object ReadObject(Type type, JsonElement stored)
    {
        object read = Activator.CreateInstance(type)!;
        foreach (FieldInfo field in FieldsOf(type))
        {
            // A stored null where the new object has null too is no damage and passes silently.
            // Where the new object holds something, null goes on to TryRead, is reported as
            // unreadable and leaves that value in place.
            if (!stored.TryGetProperty(field.Name, out JsonElement member) || (member.ValueKind == JsonValueKind.Null && field.GetValue(read) == null))
                continue;
            if (TryRead(field.FieldType, member, field) is { } value)
                field.SetValue(read, value);
        }

        return read;
    }

    /// <summary>
    /// Returns null for what can't be read, and the caller decides what that means: a field keeps
    /// its value, a list puts in a blank or drops the item, a dictionary leaves the entry out. As
    /// items and members pass through here one by one, the innermost failure is caught first and
    /// its neighbours survive.
    /// </summary>
    static object? TryRead(Type type, JsonElement stored, FieldInfo field)
    {
        try
        {
            return IsNumber(type) ? ReadNumber(type, stored, field)
                : IsSingle(type) ? ReadSingle(type, stored, field)
                : ItemOf(type) is not { } item ? ReadObject(type, stored)
                : type.IsAssignableTo(typeof(IDictionary)) ? ReadDictionary(type, item, stored, field)
                : ReadList(type, item, stored, field);
        }
        catch (Exception failure) when (failure is JsonException or InvalidOperationException or FormatException or OverflowException or ArgumentException)
        {
            Repairs.Unreadable(stored.GetRawText(), field.Name);
            return null;
        }
    }

    static object? ReadNumber(Type type, JsonElement stored, FieldInfo field)
    {
        WithinAttribute range = RangeOf(field)!;
        double number = Repairs.Clamp(stored.GetDouble(), range.Least, range.Most, field.Name);
        // A number within its range is read again as its own type, because a long above 2^53 would
        // lose digits as a double. Only a clamped one is converted: with [Within(0, 100)], 250
        // becomes 100. A 3.5 for an int fails here and counts as unreadable.
        return number == stored.GetDouble() ? stored.Deserialize(type) : Convert.ChangeType(number, type, CultureInfo.InvariantCulture);
    }

    /// <summary>
    /// The enum converter also accepts bare numbers, so a value without a member is refused here.
    /// Flags are exempt, as their combinations need not have a name.
    /// </summary>
    static object ReadSingle(Type type, JsonElement stored, FieldInfo field) => stored.Deserialize(type, Layout) switch
    {
        null => throw new FormatException(),
        Enum name when !Enum.IsDefined(type, name) && !type.IsDefined(typeof(FlagsAttribute)) => throw new FormatException(),
        DateTime date => TextForms.Plausible(date, field.Name),
        var value => value,
    };

    /// <summary>A lost number or switch leaves a blank, so that the items after it keep their places.</summary>
    static object ReadList(Type type, Type item, JsonElement stored, FieldInfo field)
    {
        // The blank is the value nearest to 0 that the range allows: 1 for [Within(1, 5)]. Texts,
        // dates, enums and classes have no blank; OfType then drops the null, and later items move
        // up.
        object? blank = IsNumber(item) ? Convert.ChangeType(Math.Clamp(0, RangeOf(field)!.Least, RangeOf(field)!.Most), item, CultureInfo.InvariantCulture)
            : item == typeof(bool) ? false : null;
        var items = new ArrayList(stored.EnumerateArray().Select(element => TryRead(item, element, field) ?? blank).OfType<object>().ToArray());
        return type.IsArray ? items.ToArray(item) : Activator.CreateInstance(type, [items.ToArray(item)])!;
    }

    static IDictionary ReadDictionary(Type type, Type item, JsonElement stored, FieldInfo field)
    {
        var entries = (IDictionary)Activator.CreateInstance(type)!;
        Type key = type.GenericTypeArguments[0];
        foreach (JsonProperty entry in stored.EnumerateObject())
        {
            // Setting by key lets the later of two equal keys win, where Add would throw and lose
            // the whole dictionary.
            if (KeyOf(key, entry.Name) is not { } name)
                Repairs.Unreadable(entry.Name, field.Name);
            else if (TryRead(item, entry.Value, field) is { } value)
                entries[name] = value;
        }

        return entries;
    }

    /// <summary>
    /// Enum.TryParse takes any number as text, "7" even without such a member, hence the second
    /// test. Keys neither enum nor int stay texts.
    /// </summary>
    static object? KeyOf(Type type, string name) =>
        type.IsEnum ? (Enum.TryParse(type, name, out object? member) && Enum.IsDefined(type, member) ? member : null)
        : type == typeof(int) ? (JoinedForms.TryNumber(name, out int number) ? number : null)
        : name;

    static FieldInfo[] FieldsOf(Type type) => type.GetFields(BindingFlags.Public | BindingFlags.Instance);

    /// <summary>
    /// The field's own range goes before that of the class. The class asked is the one that
    /// declares the field, which for an inherited field is the base class.
    /// </summary>
    static WithinAttribute? RangeOf(FieldInfo field) =>
        field.GetCustomAttribute<WithinAttribute>() ?? field.DeclaringType!.GetCustomAttribute<WithinAttribute>();

    static bool IsNumber(Type type) => type == typeof(int) || type == typeof(long) || type == typeof(float) || type == typeof(double);

    static bool IsSingle(Type type) => type.IsEnum || type == typeof(bool) || type == typeof(string) || type == typeof(DateTime);

    /// <summary>
    /// The last type argument is the item of a list and the value of a dictionary. A string is
    /// enumerable too but has no type argument, so it gives null and isn't taken for a list.
    /// </summary>
    static Type? ItemOf(Type type) =>
        type.IsArray ? type.GetElementType() : type.IsAssignableTo(typeof(IEnumerable)) ? type.GenericTypeArguments.LastOrDefault() : null;
}
